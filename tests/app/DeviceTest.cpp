#include <gtest/gtest.h>

#include "app/Device.h"
#include "base/records/JsonRecord.h"
#include "engine/storage/Assets.h"
#include "engine/storage/Files.h"
#include "game/Game.h"
#include "game/savegame/NewSavegame.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

TEST(DeviceTest, AGameClosedWhileMinimisedIsPaidForAllTheTimeAway) {
  const TestFolder folder;
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  Options options;
  options.data = folder;
  options.headless = true;
  options.clock = DateTime::Parse("2026-03-01T09:00:00Z");
  GameSavegame island = NewSavegame(*options.clock, "1", "1");
  island.Data.ShipsPoolSavegame.ShipSavegames.front().IsAutomated = true;
  WriteFile(folder / "savegame.json", ToJson(island));

  Device device(options, atlas, {}, [&](Engine& engine, Hardware& hardware) {
    return std::make_unique<Game>(engine, hardware, assets, atlas);
  });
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

}  // namespace
}  // namespace varnholt
