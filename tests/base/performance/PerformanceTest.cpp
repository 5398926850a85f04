/*
 * Checks three clocks against hand-made frames: the frame rate, the time that the player waits for
 * loading, and the engine time. The tests set the time themselves, so the expected numbers are
 * exact.
 */
#include <gmock/gmock.h>

#include "base/app/ReactiveDispatcher.h"
#include "base/performance/FPSService.h"
#include "base/performance/LoadingTimeMeasurementService.h"
#include "base/reactive/Disposer.h"
#include "base/time/EngineTime.h"

namespace varnholt {
namespace {

TEST(Performance, CountsFramesOfGameTime) {
  Scheduler scheduler;
  FPSService fps(scheduler);
  // Spreads the frames evenly over the given seconds and returns the rate that is published after
  // the last one.
  const auto frames = [&](int count, double seconds) {
    for (int i = 0; i < count; ++i) {
      scheduler.RunFrame(seconds / count);
      fps.Tick();
    }
    return fps.CurrentFramesPerSecond().Value();
  };
  EXPECT_EQ(frames(11, 0.19), 0);  // not yet
  // The twelfth frame completes 0.2 seconds: 12 / 0.2 = 60.
  EXPECT_EQ(frames(1, 0.01), 60);
  EXPECT_EQ(frames(25, 0.2), 125);
  scheduler.SetTimeScale(0);
  EXPECT_EQ(frames(10, 1), 125);
  scheduler.SetTimeScale(1);
  // With a time scale of 0 no game time passed, but frames were counted: (10 + 2) / 0.2 = 60.
  EXPECT_EQ(frames(2, 0.2), 60);  // those ten still count
}

TEST(Performance, MeasuresEachTimeThePlayerWaits) {
  Disposer life;
  ReactiveDispatcher dispatcher;
  ReactiveProperty<bool> initialized;
  float now = 0;
  LoadingTimeMeasurementService loading([&] { return now; }, initialized, dispatcher, life);
  std::vector<float> heard;
  loading.LoadingTimeMs().Subscribe(life, [&](float ms) { heard.push_back(ms); });
  loading.LoadingStarted().Subscribe(life, [&] { heard.push_back(-1); });
  loading.Initialize();
  // The wait ends with the late frame, 16 ms after the value was set: 3000 + 16 - 0 = 3016, and
  // later 5500 + 16 - 5000 = 516. The second true in a row changes nothing.
  const auto set = [&](float at, bool ready) {
    now = at;
    initialized.Set(ready);
    now += 16;
    dispatcher.LateFrame.OnNext();
  };
  set(1000, false);
  set(3000, true);
  set(4000, true);
  set(5000, false);
  set(5500, true);
  EXPECT_THAT(heard, testing::ElementsAre(3016, -1, 516));
}

TEST(EngineTime, TellsTheFramesTimes) {
  Disposer life;
  Scheduler scheduler;
  ReactiveDispatcher dispatcher;
  EngineTime time(scheduler, dispatcher, life);
  scheduler.SetTimeScale(0.5);
  for (double frame : {0.1, 0.04}) {
    scheduler.RunFrame(frame);
    dispatcher.Update.OnNext();
  }
  // At half speed the frames last 0.05 and 0.02 seconds, 0.07 together.
  EXPECT_FLOAT_EQ(time.DeltaTime(), 0.02f);
  EXPECT_FLOAT_EQ(time.Time(), 0.07f);
}

}  // namespace
}  // namespace varnholt
