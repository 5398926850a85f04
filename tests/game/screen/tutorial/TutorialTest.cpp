#include <gmock/gmock.h>

#include "engine/views/ViewPool.h"
#include "game/screen/tutorial/TutorialArrowController.h"
#include "game/screen/tutorial/TutorialFingerController.h"
#include "game/screen/tutorial/TutorialPersistence.h"
#include "tests/support/AnalyticsLogger.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

TEST(TutorialPersistenceTest, RemembersAndTellsWhatWasDoneOnce) {
  Disposer life;
  AnalyticsLogger diary;
  TutorialSavegame savegame;
  auto& done = savegame.FirstTimeUserExperience;
  const TutorialPersistence first(life, savegame, diary);
  first.FirstDockBought().Set(true);
  EXPECT_TRUE(done.FirstDockBought);
  EXPECT_FALSE(done.FirstShipBought);
  const TutorialPersistence next(life, savegame, diary);
  EXPECT_TRUE(next.FirstDockBought().Value());
  EXPECT_FALSE(next.FirstShipBought().Value());
  next.FirstDockBought().Set(true);
  EXPECT_THAT(diary.lines, testing::ElementsAre("TutorialComplete FirstDockBought"));
}

TEST(TutorialPersistenceTest, TheFirstReturnIsRememberedAsTheFirstSending) {
  Disposer life;
  AnalyticsLogger diary;
  TutorialSavegame savegame;
  auto& done = savegame.FirstTimeUserExperience;
  const TutorialPersistence first(life, savegame, diary);
  first.FirstShipReturnedOnce().Set(true);
  EXPECT_FALSE(first.FirstShipSentOnRouteOnce().Value());
  EXPECT_TRUE(done.FirstShipSentOnRouteOnce);
  EXPECT_FALSE(done.FirstShipReturnedOnce);
  const TutorialPersistence next(life, savegame, diary);
  EXPECT_TRUE(next.FirstShipReturnedOnce().Value());
  EXPECT_TRUE(next.FirstShipSentOnRouteOnce().Value());
}

class TutorialPointersTest : public PanelsOnScreen {
 protected:
  Node& _island = _engine.stage.AddWorld("World").Root();
  Disposer _life;
};

TEST_F(TutorialPointersTest, OneArrowStandsWhereThePlayerIsSent) {
  ViewPool<TutorialArrowView> arrows(_island, "", 0, _loader);
  const TutorialArrowController::Factory point(arrows);
  Node& dock = _island.AddChild("Dock");
  const Subject<bool> shouldBuy;
  point(dock, shouldBuy, _life);
  EXPECT_TRUE(dock.Children().empty());
  for (const bool should : {true, true}) shouldBuy.OnNext(should);
  ASSERT_EQ(dock.Children().size(), 1u);
  const Node* const arrow = dock.Children()[0].get();
  EXPECT_TRUE(arrow->Visible());
  shouldBuy.OnNext(false);
  EXPECT_TRUE(dock.Children().empty());
  shouldBuy.OnNext(true);
  EXPECT_EQ(dock.Children()[0].get(), arrow) << "it was taken from the pool again";
  _life.Dispose();
  EXPECT_TRUE(dock.Children().empty());
}

TEST_F(TutorialPointersTest, AFingerDragsAgainAndAgain) {
  ViewPool<TutorialFingerView> fingers(_island, "", 0, _loader);
  const TutorialFingerController::Factory drag(fingers, _engine.tweens);
  drag({0, 100}, {200, 100}, _life);
  const Node& finger = *_island.Find("TutorialFingerView");
  const struct {
    double wait;
    float x;
  } steps[]{{0.2, 0}, {0.6, 100}, {0.6, 200}, {0.4, 0}, {0.6, 100}};  // a round takes 1.6 seconds
  for (const auto& [wait, x] : steps) {
    Wait(wait);
    EXPECT_NEAR(finger.Position().x, x, 5);
  }
  _life.Dispose();
  EXPECT_FALSE(finger.Visible());
  EXPECT_EQ(_engine.tweens.Running(), 1u);
  Wait(0.01);
  EXPECT_EQ(_engine.tweens.Running(), 0u);
}

}  // namespace
}  // namespace varnholt
