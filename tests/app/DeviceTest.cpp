#include <chrono>
#include <gtest/gtest.h>
#include <thread>

#include "base/records/JsonRecord.h"
#include "engine/storage/Files.h"
#include "game/shell/savegame/NewSavegame.h"
#include "tests/app/GameOnPhone.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

struct EmptyGame : IGame {
  std::string SavegameValue(const std::string&) override { return {}; }
  void ShowAlone(const std::string&) override {}
};

TEST(DeviceTest, AGameClosedWhileMinimisedIsPaidForAllTheTimeAway) {
  const TestFolder folder;
  GameSavegame island = NewSavegame(DateTime::Parse("2026-03-01T09:00:00Z"), "1", "1");
  island.Data.ShipsPoolSavegame.ShipSavegames.front().IsAutomated = true;
  WriteFile(folder / "savegame.json", ToJson(island));

  GameOnPhone phone(folder);
  Device& device = phone.device;
  const auto play = [&device] {
    for (int frame = 0; frame < 20; ++frame) device.Frame(0.1);
  };
  play();
  device.SetInBackground(true);
  device.SetClock(device.Now() + TimeSpan::FromSeconds(3600));
  device.Restart(TimeSpan::FromSeconds(3600));
  play();
  EXPECT_EQ(device.Playing().SavegameValue("/Data/IdleSavegame/OfflineSeconds"), "7200");
}

// A server may take two minutes to say nothing.
TEST(DeviceTest, NobodyWaitsForAReportButForTheIslandsUpload) {
  struct Sender : EmptyGame {
    explicit Sender(Scheduler& time) : report(time.Errand()) {}
    bool IsUploading() override { return upload != nullptr; }
    std::shared_ptr<void> report, upload;
  };
  const TestFolder folder;
  const Atlas atlas(Assets().Folder("art"));
  Options options;
  options.data = folder;
  options.headless = true;
  Sender* game = nullptr;
  Device device(options, atlas, {}, [&](Engine& engine, Hardware&) {
    auto made = std::make_unique<Sender>(engine.scheduler);
    game = made.get();
    return made;
  });
  const auto begin = std::chrono::steady_clock::now();
  device.SetInBackground(true);
  device.SetInBackground(false);
  device.Restart();
  EXPECT_LT(std::chrono::steady_clock::now() - begin, std::chrono::seconds(2));

  bool hasArrived = false;
  Scheduler& scheduler = device.Running().scheduler;
  game->upload = scheduler.Errand();
  std::thread server([&, game] {
    std::this_thread::sleep_for(std::chrono::milliseconds(50));
    scheduler.Post([&, game] {
      hasArrived = true;
      game->upload.reset();
    });
  });
  device.Restart();
  server.join();
  EXPECT_TRUE(hasArrived);
}

TEST(DeviceTest, RemembersPreferencesThatNobodyWroteDown) {
  const TestFolder folder;
  const Atlas atlas(Assets().Folder("art"));
  Options options;
  options.data = folder;
  options.headless = true;
  for (const bool minimised : {false, true}) {
    Hardware* running = nullptr;
    Device device(options, atlas, {}, [&](Engine&, Hardware& hardware) {
      running = &hardware;
      return std::make_unique<EmptyGame>();
    });
    running->preferences.Set("Minimised", minimised ? "yes" : "no");
    device.SetInBackground(minimised);
    minimised ? device.Kill() : device.Restart();
    EXPECT_EQ(running->preferences.Text("Minimised"), minimised ? "yes" : "no");
  }
}

}  // namespace
}  // namespace varnholt
