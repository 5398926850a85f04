#include <gtest/gtest.h>

#include "base/logging/LogConsole.h"
#include "base/logging/Logger.h"
#include "game/shell/PauseService.h"
#include "game/shell/ScreenTransitionService.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

TEST_F(PanelsOnScreen, TheScreenIsCoveredWhenThePlaceChanges) {
  Context context("Root");
  context.Instance<Engine>(_engine);
  context.Instance<Stage>(_engine.stage);
  context.Instance<ViewLoader>(_views);
  context.Single<Logger>().As<IMVPLogger>();
  context.Single<ScreenTransitionView>();
  context.Single<ScreenTransitionService>();
  auto& transition = context.Get<ScreenTransitionService>();
  Disposer owner;
  std::vector<float> covered;
  const auto change = [&] { covered.push_back(_engine.stage.Find("FadingImage")->Alpha()); };
  std::vector<std::string> errors;
  LogConsole::Listener = [&errors](const std::string& line) { errors.push_back(line); };
  transition.FadeOutFadeIn(owner, change);
  transition.FadeOutFadeIn(owner, [] { FAIL() << "it was refused"; });
  LogConsole::Listener = {};
  EXPECT_EQ(errors.size(), 1u);
  Wait(0.1);
  EXPECT_TRUE(covered.empty());
  Wait(0.4);
  EXPECT_EQ(covered, std::vector{1.f});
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
