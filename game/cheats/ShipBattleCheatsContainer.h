#pragma once
#include "game/battle/IBattleModeSelectionModel.h"
#include "game/battle/IShipBattlesLauncher.h"
#include "game/battle/adventure/AdventureBattleProvider.h"
#include "game/battle/adventure/AdventureDailyResetModel.h"
#include "game/battle/saga/SagaBattleProvider.h"
#include "game/cheats/AbstractCheatContainer.h"
#include "game/screen/panels/PanelManagementService.h"

namespace varnholt {

// Jumps to any battle, and into it.
class ShipBattleCheatsContainer final : public AbstractCheatContainer {
 public:
  struct Surroundings {
    SagaBattlesPersistence& Saga;
    const SagaBattleProvider& SagaBattles;
    AdventureBattlePersistence& Adventure;
    const AdventureBattleProvider& AdventureBattles;
    const AdventureBattleData& AdventureTable;
    AdventureDailyResetModel& AdventureDays;
    IBattleModeSelectionModel& Mode;
    IShipBattlesLauncher& Launcher;
    PanelManagementService& Panels;
  };
  ShipBattleCheatsContainer(IDisposer& life, CheatConsole& console, const Surroundings& around)
      : AbstractCheatContainer(life, console) {
    const auto start = [&around](BattleMode wanted, const IBattleProvider& battles) {
      return [&around, &battles, wanted] {
        if (around.Launcher.IsInBattle()) return;  // its result leads back to the map
        if (battles.AllBattlesComplete().Value()) throw std::runtime_error("all battles are won");
        if (around.Mode.SelectedBattleMode().Value() != wanted) around.Mode.SwitchBattleSelectionMode();
        around.Panels.CloseAllPanels();
        around.Launcher.Launch();
      };
    };
    const auto levels = [](const IBattleProvider& battles) {  // one more than there are: all are won
      return Range{.least = 1, .most = battles.GetMaxLevel() + 1.};
    };
    Category("Saga Battles");
    Number(
        "CurrentSagaBattle", [&saga = around.Saga] { return saga.CurrentLevel().Value(); },
        [&saga = around.Saga](std::int32_t level) { saga.SetCurrentLevel(level); },
        levels(around.SagaBattles));
    Key("StartSagaBattleInstantly", start(BattleMode::Saga, around.SagaBattles));

    Category("Adventure Battles");
    Number(
        "CurrentAdventureEvolution",
        [&adventure = around.Adventure] { return adventure.CurrentEvolution().Value(); },
        [&adventure = around.Adventure](std::int32_t value) { adventure.SetCurrentEvolution(value); },
        {.least = 0, .most = static_cast<double>(around.AdventureTable.MaxEvolution())});
    Number(
        "CurrentAdventureBattle",
        [&adventure = around.Adventure] { return adventure.CurrentLevel().Value(); },
        [&adventure = around.Adventure](std::int32_t level) { adventure.SetCurrentLevel(level); },
        levels(around.AdventureBattles));
    Key("StartAdventureBattleInstantly", start(BattleMode::Adventure, around.AdventureBattles));
    Key("ForceScheduleReset", [&days = around.AdventureDays] { days.ScheduleReset(); });
  }
};

}  // namespace varnholt
