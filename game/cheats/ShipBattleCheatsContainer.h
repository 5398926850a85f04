#pragma once
#include "game/battle/IBattleModeSelectionModel.h"
#include "game/battle/IShipBattlesLauncher.h"
#include "game/battle/adventure/AdventureDailyResetModel.h"
#include "game/cheats/AbstractCheatContainer.h"
#include "game/screen/panels/PanelManagementService.h"

namespace varnholt {

// Jumps to any battle, and into it.
class ShipBattleCheatsContainer final : public AbstractCheatContainer {
 public:
  ShipBattleCheatsContainer(IDisposer& life, CheatConsole& console, SagaBattlesPersistence& saga,
                            AdventureBattlePersistence& adventure, AdventureDailyResetModel& days,
                            IBattleModeSelectionModel& mode, IShipBattlesLauncher& launcher,
                            PanelManagementService& panels)
      : AbstractCheatContainer(life, console) {
    const auto start = [&](BattleMode wanted) {
      return [&mode, &launcher, &panels, wanted] {
        if (launcher.IsInBattle()) return;  // its result leads back to the map
        if (mode.SelectedBattleMode().Value() != wanted) mode.SwitchBattleSelectionMode();
        panels.CloseAllPanels();
        launcher.Launch();
      };
    };
    Category("Saga Battles");
    Number(
        "CurrentSagaBattle", [&saga] { return saga.CurrentLevel().Value(); },
        [&saga](std::int32_t level) { saga.SetCurrentLevel(level); }, {.least = 1});
    Key("StartSagaBattleInstantly", start(BattleMode::Saga));

    Category("Adventure Battles");
    Number(
        "CurrentAdventureEvolution", [&adventure] { return adventure.CurrentEvolution().Value(); },
        [&adventure](std::int32_t value) { adventure.SetCurrentEvolution(value); }, {.least = 0});
    Number(
        "CurrentAdventureBattle", [&adventure] { return adventure.CurrentLevel().Value(); },
        [&adventure](std::int32_t level) { adventure.SetCurrentLevel(level); }, {.least = 1});
    Key("StartAdventureBattleInstantly", start(BattleMode::Adventure));
    Key("ForceScheduleReset", [&days] { days.ScheduleReset(); });
  }
};

}  // namespace varnholt
