/*
 * Gathers the parts of the game on which missions can count, and starts the counting for one
 * requirement at a time. The Watch functions in the table of kinds get them all as the goal's
 * Game, and each picks what it needs. A goal that counts something new needs its source here
 * first.
 */
#pragma once
#include "game/battle/saga/SagaBattlesPersistence.h"
#include "game/daily/calendar/DailyRewardsModel.h"
#include "game/daily/missions/LoginStreak.h"
#include "game/daily/missions/MissionRequirementDto.h"
#include "game/daily/missions/MissionRequirementModel.h"
#include "game/economy/CashPersistence.h"
#include "game/economy/boosts/BoostTriggers.h"
#include "game/fleet/ShipModelPool.h"
#include "game/fleet/docks/DocksPoolPersistence.h"
#include "game/fleet/shipyard/ShipBlueprintPersistence.h"
#include "game/fleet/shipyard/ShipPartExchangeSelectionModel.h"
#include "game/fleet/shipyard/ShipyardModel.h"
#include "game/rewards/chests/ShipPartsChestModel.h"
#include "game/rewards/loot/RandomLootModel.h"
#include "game/screen/tutorial/TutorialPersistence.h"
#include "game/videos/adboost/AdTimedBoostModel.h"
#include "game/videos/ads/VideoTrigger.h"

namespace varnholt {

// Watches how near the player comes to what a mission asks for.
class MissionRequirementsFactory {
 public:
  // References, so each must be given and has to outlive the goals that watch it.
  struct Surroundings {
    const CashPersistence& Cash;
    // Used in two ways: some goals take the lifetime totals as they are, others count only their
    // gains.
    const StatisticsPersistence& Statistics;
    const DocksPoolPersistence& OwnDocks;
    // Its current level is the next one to win, not the last one won.
    const SagaBattlesPersistence& Saga;
    const ShipBlueprintPersistence& Blueprints;
    const ShipModelPool& Ships;
    const ShipsPoolPersistence& Fleet;
    const ShipyardModel& Shipyard;
    const ShipPartExchangeSelectionModel& Exchange;
    const ShipPartsChestModel& Chests;
    const RandomLootModel& Loot;
    const BoostTriggers& BoostNews;
    const AdTimedBoostModel& AdBoost;
    const VideoTrigger& VideoNews;
    const DailyRewardsModel& Calendar;
    const TutorialPersistence& Tutorial;
    // Passed on whole to LoginStreak.
    const LoginStreak::Surroundings& Days;
  };
  explicit MissionRequirementsFactory(const Surroundings& around) : _around(around) {}

  // It counts as long as `life` lasts. Throws for a kind that no one knows.
  MissionRequirementModel Create(MissionRequirementPersistence& requirement, const MissionRequirementDto& dto,
                                 IDisposer& life) const;

 private:
  // Not a copy: the struct itself has to outlive the factory.
  const Surroundings& _around;
};

}  // namespace varnholt
