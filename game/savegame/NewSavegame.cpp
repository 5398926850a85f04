#include "game/savegame/NewSavegame.h"

#include <fmt/format.h>
#include <random>

#include "game/savegame/Migrations.h"

namespace varnholt {
namespace {

// Not from the game's own luck: two devices must never get the same.
std::string NewId() {
  std::random_device random;
  const std::uint32_t a = random(), b = random(), c = random(), d = random();
  return fmt::format("{:08x}-{:04x}-4{:03x}-{:x}{:03x}-{:04x}{:08x}", a, b >> 16, b & 0xFFF, 8 + (c >> 30),
                     c >> 16 & 0xFFF, c & 0xFFFF, d);
}

}  // namespace

GameSavegame NewSavegame(DateTime now, const std::string& clientVersion, const std::string& clientBuild) {
  constexpr const char* kFirstShip = "FirstShip";
  GameSavegame savegame;
  savegame.Id = NewId();
  savegame.Version = kSavegameVersion;
  savegame.MetaDataSavegame =
      MetaDataSavegame{now, {}, clientVersion, clientBuild, clientVersion, clientBuild, 0};

  SavegameData& data = savegame.Data;
  data.EnergySavegame = {now, 25};
  data.ApplicationTimeSavegame.LastSavedTimeStamp = now;
  data.ShipsPoolSavegame.ShipSavegames = {{kFirstShip, 1, 1, {}, false, ShipLocation::Docked}};
  data.DocksPoolSavegame.DockSavegames = {{1, kFirstShip}};
  data.ShipBattlesSavegame = {1, std::vector<std::string>(5)};
  data.AdventureBattleSavegame.CurrentLevel = 1;
  data.ShipBlueprintSavegame.UnlockedShipBlueprints = {1, 2};
  data.DailyRewardsSavegame.CurrentDay = 1;
  data.ConsecutiveAdSavegame.LastRewardCountReset = now.LocalDate();
  data.WhatsNewSavegame.IsAppFreshInstalled = true;
  return savegame;
}

}  // namespace varnholt
