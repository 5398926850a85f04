/*
 * Checks the measuring classes against clocks, folders and answers that the test controls. Times
 * come from a variable which the providers read through a lambda, so moving it forward is all it
 * takes to let time pass. Storage is measured by a worker, and its results are read only after the
 * errands are done and a frame has run.
 */
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "engine/storage/Files.h"
#include "packages/technicalhealth/AppStartMetricsProvider.h"
#include "packages/technicalhealth/FPSProvider.h"
#include "packages/technicalhealth/MemoryUsageProvider.h"
#include "packages/technicalhealth/StorageStats.h"
#include "tests/support/Logs.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

TEST(FPSProviderTest, CountsOverFiveSeconds) {
  float now = 1000;
  FPSProvider frames([&now] { return now; });
  const auto play = [&](int count, float milliseconds) {
    for (; count > 0; --count, now += milliseconds) frames.Tick();
  };
  // These ticks fall at 1000 to 5980, which is 4980 milliseconds and not yet five seconds, so the
  // rate is still 0. The next tick comes at 6000 and completes them: 250 frames in 5 seconds make
  // 50.
  play(250, 20);
  EXPECT_EQ(frames.FPS(), 0);
  play(1, 20);
  EXPECT_FLOAT_EQ(frames.FPS(), 50);
  // The last of these ticks comes at 11020, a good five seconds after 6000, so the slow frames
  // have replaced the fast ones: 1000 / 40 is 25.
  play(126, 40);
  EXPECT_NEAR(frames.FPS(), 25, 0.5);
}

TEST(MemoryUsageProviderTest, GrowsWithWhatIsHeld) {
#ifdef SANITIZED
  GTEST_SKIP() << "the sanitizer has a heap of its own";
#endif
  const MemoryUsageProvider before;
  const std::vector<char> large(50'000'000, 'x');
  const MemoryUsageProvider after;
  // The vector adds 50 million bytes; the 49 leaves room for memory that is given back in between.
  // Naming the vector in the message keeps it in use after the second measurement.
  EXPECT_GE(after.GetRamUsageMb(), before.GetRamUsageMb() + 49) << large.back();
  EXPECT_GE(after.GetTotalReservedMemoryMb(), after.GetRamUsageMb());
}

TEST(StorageStatsTest, MeasuresTheGamesFolderAndAsksThePhone) {
  const TestFolder folder;
  // Two mebibytes lie two folders deep and one lies at the top, so a sum of 3 shows that
  // subfolders are counted.
  WriteFile(folder / "a" / "b" / "large", std::string(2 << 20, 'x'));
  WriteFile(folder / "small", std::string(1 << 20, 'x'));
  Scheduler scheduler;
  Disposer life;
  NothingToLog log;
  Worker worker(scheduler);
  const auto measure = [&](const StorageStats::Query& phone) {
    auto stats = std::make_unique<StorageStats>(life, worker, log, folder, phone);
    scheduler.AwaitErrands();
    scheduler.RunFrame(0.1);
    return stats;
  };
  // The phone answers in bytes: 9'500'000 becomes 9.5 and 3'000'000 becomes 3.
  const auto stats = measure([] { return std::vector<std::int64_t>{9'500'000, 0, 3'000'000, 1}; });
  EXPECT_EQ(stats->CurrentPersistentDataSize(), 3);
  EXPECT_EQ(stats->CurrentAndroidAppSize(), 9.5f);
  EXPECT_EQ(stats->CurrentAndroidDataSize(), 3);
  // A query that throws costs only the phone's numbers; the folder is measured all the same.
  const auto silent =
      measure([]() -> std::vector<std::int64_t> { throw std::runtime_error("no such class"); });
  EXPECT_EQ(silent->CurrentPersistentDataSize(), 3);
  EXPECT_EQ(silent->CurrentAndroidAppSize(), 0);
}

TEST(AppStartMetricsProviderTest, MeasuresEachPhaseOfTheStart) {
  LogLines log;
  float now = 400;
  AppStartMetricsProvider start([&now] { return now; }, log);
  const auto pass = [&](float milliseconds, AppStartProgression milestone) {
    now += milliseconds;
    start.MarkProgressionMilestone(milestone);
  };
  using Milestone = AppStartProgression;
  pass(100, Milestone::SplashScreenFinisished);
  pass(30, Milestone::PrivacyFlowStarted);
  pass(2500, Milestone::PrivacyFlowFinished);
  pass(70, Milestone::LoadingScreenFinished);
  // The clock stood at 400 when the provider was made and at 500 here, so the splash screen counts
  // from the clock's zero. Loading is 30 before the privacy flow plus 70 after it.
  EXPECT_EQ(start.SplashScreenTimeMs(), 500);
  EXPECT_EQ(start.PrivacyFlowTimeMs(), 2500);
  EXPECT_EQ(start.LoadingScreenTimeMs(), 100) << "the questions don't count";
  EXPECT_TRUE(log.errors.empty());

  // Milestones that come again, and backwards, are logged as one error each instead of thrown.
  // Only a value outside the enum throws.
  pass(0, Milestone::LoadingScreenFinished);
  pass(0, Milestone::PrivacyFlowFinished);
  pass(0, Milestone::SplashScreenFinisished);
  EXPECT_EQ(start.SplashScreenTimeMs(), 500);
  EXPECT_EQ(start.PrivacyFlowTimeMs() + start.LoadingScreenTimeMs(), 0);
  EXPECT_EQ(log.errors.size(), 3u);
  EXPECT_THROW(pass(0, Milestone{7}), std::out_of_range);
}

}  // namespace
}  // namespace varnholt
