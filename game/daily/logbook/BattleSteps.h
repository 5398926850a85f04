#pragma once
#include <optional>

#include "game/balance/BattleShipConfig.h"
#include "game/balance/SagaBattlesData.h"
#include "game/battle/BattleUnlockModel.h"
#include "game/battle/saga/SagaBattlesPersistence.h"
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
    const BattleUnlockModel& Battles;
    const TutorialPersistence& Tutorial;
    const SagaBattlesPersistence& Saga;
    const SagaBattlesData& Levels;
    const BattleShipConfig& Fights;
    const EnergyPersistence& Energy;
    const DocksModelPool& Docks;
    const ShipsData& Data;
  };
  explicit BattleSteps(const Surroundings& around) : _around(around) {}

  std::optional<NextStep> FirstBattle() const;    // an arrow stands on the beacon for just as long
  std::optional<NextStep> NextBlueprint() const;  // an empty dock waits for a ship whose plans are near

 private:
  bool HasFought() const { return _around.Tutorial.ShipBattlesTutorialComplete().Value(); }

  const Surroundings& _around;
};

}  // namespace varnholt
