#include "game/screen/texts/FloatingTextView.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

class FloatingTextTest : public PanelsOnScreen {
 protected:
  FloatingTextTest() {
    for (int i = 0; i < 3; ++i)
      _texts3.AddChild("Text").Add<Text>(_workshop.letters, *_workshop.styles.Find("hud"));
  }
  Node& At(std::size_t i) { return *_texts3.Children()[i]; }
  Node& _texts3 = _engine.stage.AddCanvas("Texts", SortingLayer::Overlay).Root().AddChild("Texts");
};

TEST_F(FloatingTextTest, RisesAndFades) {
  FloatingTextView view(At(0), _engine.tweens);
  EXPECT_FALSE(At(0).Visible());
  view.PlayAnimation("first", {100, 0}, 0, Color::Rgb(0xFF0000), 10);
  EXPECT_EQ(At(0).Position(), (Vec2{100, 10}));
  EXPECT_EQ(At(0).Get<Text>()->Shown(), "<color=#FF0000FF>first</color>");
  Wait(2);
  EXPECT_EQ(At(0).Alpha(), 1);
  view.PlayAnimation("second", {0, 0}, 0, {}, 0);  // the first neither moves nor fades it any more
  EXPECT_EQ(At(0).Position(), (Vec2{0, 0}));
  Wait(1.9);
  EXPECT_EQ(At(0).Alpha(), 1);
  Wait(1.2);
  EXPECT_FALSE(At(0).Visible());
  EXPECT_EQ(At(0).Position(), (Vec2{0, 50}));
}

TEST_F(FloatingTextTest, SeveralTakeTurns) {
  MultipleFloatingTextView views(_texts3, _engine.tweens);
  for (const std::size_t next : {1, 2, 0, 1}) {
    views.PlayFloatingTextAnimation("Aye!", {0, 1000});
    EXPECT_NEAR(At(next).Position().y, 1000.f + 50.f * static_cast<float>(next), 50);
    EXPECT_EQ(At(next).Get<Text>()->Shown(), "Aye!");
    At(next).Get<Text>()->SetText("");
  }
}

}  // namespace
}  // namespace varnholt
