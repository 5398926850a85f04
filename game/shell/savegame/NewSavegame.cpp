#include "game/shell/savegame/NewSavegame.h"

#include "base/random/NewId.h"
#include "game/shell/savegame/Migrations.h"

namespace varnholt {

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
