#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "engine/storage/Files.h"
#include "packages/technicalhealth/FPSProvider.h"
#include "packages/technicalhealth/MemoryUsageProvider.h"
#include "packages/technicalhealth/StorageStats.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

TEST(FPSProviderTest, CountsOverFiveSeconds) {
  float now = 1000;
  FPSProvider frames([&now] { return now; });
  const auto play = [&](int count, float milliseconds) {
    for (; count > 0; --count, now += milliseconds) frames.Tick();
  };
  play(250, 20);
  EXPECT_EQ(frames.FPS(), 0);
  play(1, 20);
  EXPECT_FLOAT_EQ(frames.FPS(), 50);
  play(126, 40);
  EXPECT_NEAR(frames.FPS(), 25, 0.5);
}

TEST(MemoryUsageProviderTest, GrowsWithWhatIsHeld) {
  const std::int64_t before = MemoryUsageProvider::GetTotalAllocatedMemoryMb();
  const std::vector<char> large(50'000'000, 'x');
  EXPECT_GE(MemoryUsageProvider::GetTotalAllocatedMemoryMb(), before + 45) << large.back();
  EXPECT_GE(MemoryUsageProvider::GetTotalReservedMemoryMb(), 50);
}

struct Errors final : ILogger {
  void Log(LogLevel, const std::string& message, const Exception&) override { ADD_FAILURE() << message; }
};

TEST(StorageStatsTest, MeasuresTheGamesFolderAndAsksThePhone) {
  const TestFolder folder;
  WriteFile(folder / "a" / "b" / "large", std::string(2 << 20, 'x'));
  WriteFile(folder / "small", std::string(1 << 20, 'x'));
  Scheduler scheduler;
  Disposer life;
  Errors log;
  Worker worker(scheduler);
  const auto measure = [&](const StorageStats::Query& phone) {
    auto stats = std::make_unique<StorageStats>(life, worker, log, folder, phone);
    scheduler.AwaitErrands();
    scheduler.RunFrame(0.1);
    return stats;
  };
  const auto stats = measure([] { return std::vector<std::int64_t>{9'500'000, 0, 3'000'000, 1}; });
  EXPECT_EQ(stats->CurrentPersistentDataSize(), 3);
  EXPECT_EQ(stats->CurrentAndroidAppSize(), 9.5f);
  EXPECT_EQ(stats->CurrentAndroidDataSize(), 3);
  const auto silent = measure([]() -> std::vector<std::int64_t> { throw std::runtime_error("no such class"); });
  EXPECT_EQ(silent->CurrentPersistentDataSize(), 3);
  EXPECT_EQ(silent->CurrentAndroidAppSize(), 0);
}

}  // namespace
}  // namespace varnholt
