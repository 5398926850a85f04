#include <gtest/gtest.h>

#include "game/shell/PauseService.h"
#include "game/shell/ScreenTransitionService.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

TEST_F(PanelsOnScreen, TheScreenIsCoveredWhenThePlaceChanges) {
  Context context("Root");
  context.Instance<Engine>(_engine);
  context.Instance<Stage>(_engine.stage);
  context.Instance<ViewLoader>(_loader);
  context.Single<ScreenTransitionView>();
  context.Single<ScreenTransitionService>();
  auto& transition = context.Get<ScreenTransitionService>();
  Disposer owner;
  std::vector<float> covered;
  const auto change = [&] { covered.push_back(_engine.stage.Find("FadingImage")->Alpha()); };
  transition.FadeOutFadeIn(owner, change);
  transition.FadeOutFadeIn(owner, [] { FAIL() << "the next one wants to go elsewhere"; });
  transition.FadeOutFadeIn(owner, change);
  Wait(0.1);
  EXPECT_TRUE(covered.empty());
  Wait(0.25);
  EXPECT_EQ(covered, std::vector{1.f});
  Wait(0.65);
  EXPECT_EQ(covered, (std::vector{1.f, 1.f}));
  covered.pop_back();
  EXPECT_FALSE(_engine.stage.Find("FadingImage")->VisibleInTree());
  transition.FadeOutFadeIn(owner, change);
  Wait(0.5);
  EXPECT_EQ(covered.size(), 2u);

  transition.FadeOutFadeIn(owner, change);
  owner.Dispose();  // another island is being loaded
  Wait(0.5);
  EXPECT_EQ(covered.size(), 2u);
  EXPECT_FALSE(Sees("FadingImage"));
}

TEST_F(PanelsOnScreen, GameTimeStandsStillWhileSomethingElseIsWatched) {
  PauseService pause(_engine);
  pause.Pause();
  pause.Pause();
  const TimeSpan before = _engine.scheduler.GameTime();
  Wait(1);
  EXPECT_EQ(_engine.scheduler.GameTime(), before);
  EXPECT_EQ(_engine.targetFrameRate, 30);
  pause.Unpause();
  Wait(1);
  EXPECT_GT(_engine.scheduler.GameTime(), before);
  EXPECT_EQ(_engine.targetFrameRate, 60);
}

}  // namespace
}  // namespace varnholt
