#pragma once
#include <algorithm>
#include <optional>

#include "game/balance/BattleShipConfig.h"
#include "game/balance/SagaBattlesData.h"
#include "game/battle/AfterBattleModel.h"
#include "game/battle/BattleUnlockModel.h"
#include "game/battle/adventure/AdventureUnlockModel.h"
#include "game/daily/logbook/BattleForecast.h"
#include "game/daily/logbook/NextStep.h"
#include "game/economy/EnergyPersistence.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// What leads the player into battle.
class BattleSteps {
 public:
  struct Surroundings {
    const BattleUnlockModel& BattleUnlock;
    const TutorialPersistence& Tutorial;
    const SagaBattlesPersistence& Saga;
    const SagaBattlesData& SagaTable;
    const BattleShipConfig& Config;
    const EnergyPersistence& Energy;
    const DocksModelPool& Docks;
    const ShipsData& ShipTable;
    const BattleForecast& Forecast;
    const AdventureUnlockModel& AdventureUnlock;
    const AdventureBattlePersistence& Adventure;
    const IBattleModeSelectionModel& Mode;
    const AfterBattleModel& AfterBattle;
  };
  BattleSteps(IDisposer& life, const Surroundings& around);

  std::optional<NextStep> FirstBattle() const;  // an arrow stands on the beacon for just as long
  std::optional<NextStep> NextBattle() const;   // that can be won, as long as there is energy

 private:
  // Players who follow this advice without any skill lose few battles with such a lead. After a defeat the
  // fleet has to grow first.
  static bool IsPromising(double strength, double lost) { return strength >= std::max(1.05, 1.1 * lost); }
  std::int32_t NextBlueprint() const;  // the ship for an empty dock whose blueprint is few battles away, or 0
  bool HasFought() const { return _around.Tutorial.ShipBattlesTutorialComplete().Value(); }

  const Surroundings& _around;
  double _lostSaga = 0, _lostAdventure = 0;  // the strength that wasn't enough
};

}  // namespace varnholt
