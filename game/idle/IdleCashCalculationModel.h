#pragma once
#include <cstdint>

#include "game/economy/StatisticsPersistence.h"
#include "game/economy/boosts/BoostPool.h"
#include "game/fleet/ShipPerformance.h"
#include "game/fleet/ShipsPoolPersistence.h"
#include "game/idle/IdleSavegame.h"
#include "game/shell/ApplicationTimePersistence.h"

namespace varnholt {

// Settles the trips that ended while nobody played. Their cash is written down for the player to collect.
class IdleCashCalculationModel {
 public:
  IdleCashCalculationModel(const ShipsPoolPersistence& fleet, const ShipPerformance& performance,
                           const BoostPool& boosts, const ApplicationTimePersistence& lastSaved,
                           StatisticsPersistence& statistics, IdleSavegame& idle)
      : _fleet(fleet),
        _performance(performance),
        _boosts(boosts),
        _lastSaved(lastSaved),
        _statistics(statistics),
        _idle(idle) {}

  // Since the game was last saved. Of all the seconds that passed only so many are paid.
  void UpdateRewardsForSeconds(std::int64_t seconds, std::int64_t passed);

 private:
  using Factors = std::map<DateTimeInterval, double>;
  Factors FactorsIn(const DateTimeInterval& absence) const;
  void Settle(ShipPersistence& ship, double seconds, double passed, const Factors& boosts);

  const ShipsPoolPersistence& _fleet;
  const ShipPerformance& _performance;
  const BoostPool& _boosts;
  const ApplicationTimePersistence& _lastSaved;
  StatisticsPersistence& _statistics;
  IdleSavegame& _idle;
};

}  // namespace varnholt
