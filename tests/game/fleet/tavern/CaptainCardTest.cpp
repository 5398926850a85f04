#include "game/fleet/tavern/CaptainPortraitView.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

class CaptainCardTest : public PanelsOnScreen {
 protected:
  float Bar() { return _card.Find("CardsProgress")->Get<ProgressBar>()->Value(); }

  Node& _card = _loader.Load("CaptainGain", _engine.stage.AddCanvas("Test", SortingLayer::Panels).Root());
  CaptainPortraitView _view{_card, _workshop.tools};
};

TEST_F(CaptainCardTest, CountsEachLevelThatAFightHasTaught) {
  _view.AnimateLevelUp({1, 4}, {0.5f, 0.25f}, "max");
  for (const auto& [seconds, level] :
       {std::pair{0.9, "1"}, {0.5, "1"}, {0.4, "2"}, {0.5, "3"}, {0.5, "max"}}) {
    Wait(seconds);
    EXPECT_EQ(_card.Find("Level")->Get<Text>()->Shown(), level);
    EXPECT_EQ(_card.Find("NewLevel")->Visible(), level != std::string("1"));
  }
  Wait(1);
  EXPECT_FLOAT_EQ(Bar(), 0.25f);
}

TEST_F(CaptainCardTest, WhoIsShownNextDoesNotInheritTheAnimation) {
  _view.AnimateLevelUp({1, 2}, {0.5f, 0.25f}, "2");
  Wait(4);
  _view.AnimateExperienceGain({0.2f, 0.8f});
  EXPECT_FALSE(_card.Find("NewLevel")->Visible());
  Wait(2);
  EXPECT_GT(Bar(), 0.3f);
  _view.StopAnimation();
  _view.SetCardsProgress(0.1f);
  Wait(2);
  EXPECT_FLOAT_EQ(Bar(), 0.1f);
}

}  // namespace
}  // namespace varnholt
