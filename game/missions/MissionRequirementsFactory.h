/*
 * Declares a factory that builds a requirement's model from its saved progress and its
 * description. What it may look at in the game is gathered in Surroundings, by const reference, so
 * the factory itself stores just one reference. The caller passes the lifetime for which a
 * requirement counts, so the factory keeps no record of the models it has made.
 */
#pragma once
#include "game/adboost/AdTimedBoostModel.h"
#include "game/boosts/BoostTriggers.h"
#include "game/calendar/DailyRewardsModel.h"
#include "game/chests/ShipPartsChestModel.h"
#include "game/docks/DocksPoolPersistence.h"
#include "game/economy/CashPersistence.h"
#include "game/fleet/ShipModelPool.h"
#include "game/loot/RandomLootModel.h"
#include "game/missions/LoginStreak.h"
#include "game/missions/MissionRequirementDto.h"
#include "game/missions/MissionRequirementModel.h"
#include "game/saga/SagaBattlesPersistence.h"
#include "game/shipyard/ShipBlueprintPersistence.h"
#include "game/shipyard/ShipPartExchangeSelectionModel.h"
#include "game/shipyard/ShipyardModel.h"
#include "game/tutorial/TutorialPersistence.h"

namespace varnholt {

// Knows for each kind of goal what brings the player nearer to it.
class MissionRequirementsFactory {
 public:
  // It has no constructor, so a positional initializer binds in the order of declaration; moving a
  // member changes what goes where.
  struct Surroundings {
    const CashPersistence& Cash;
    const StatisticsPersistence& Statistics;
    const DocksPoolPersistence& Docks;
    const SagaBattlesPersistence& Saga;
    const ShipBlueprintPersistence& Blueprints;
    const ShipModelPool& Fleet;
    const ShipsPoolPersistence& Ships;
    const ShipyardModel& Shipyard;
    const ShipPartExchangeSelectionModel& Exchange;
    const ShipPartsChestModel& Chests;
    const RandomLootModel& Loot;
    const BoostTriggers& Boosts;
    const AdTimedBoostModel& AdBoost;
    const DailyRewardsModel& DailyRewards;
    const TutorialPersistence& Tutorial;
    // Another class's surroundings, passed on whole, so that a streak's needs are listed only
    // there.
    const LoginStreak::Surroundings& Days;
  };
  explicit MissionRequirementsFactory(const Surroundings& around) : _around(around) {}

  // It counts as long as `life` lasts. Throws for a kind that no one knows.
  MissionRequirementModel Create(MissionRequirementPersistence& requirement, const MissionRequirementDto& dto,
                                 IDisposer& life) const;

 private:
  // Of the game's state, only `requirement` can be altered here; what is reached through _around
  // is const.
  void Watch(MissionRequirementPersistence& requirement, const MissionRequirementDto& dto,
             IDisposer& life) const;

  // Must outlive the factory, along with all that its members refer to.
  const Surroundings& _around;
};

}  // namespace varnholt
