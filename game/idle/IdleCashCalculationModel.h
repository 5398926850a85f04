#pragma once
#include <cstdint>

#include "game/boosts/BoostPool.h"
#include "game/captains/CaptainsOnBoard.h"
#include "game/fleet/ShipsPoolPersistence.h"
#include "game/idle/IdleSavegame.h"
#include "game/shell/ApplicationTimePersistence.h"

namespace varnholt {

// Settles the trips that ended while nobody played. Their cash is written down for the player to collect.
class IdleCashCalculationModel {
 public:
  static constexpr double kIdleFactor = 0.1;  // of all trips after the one that was under way

  IdleCashCalculationModel(const ShipsPoolPersistence& ships, const ShipsData& data,
                           const CaptainsOnBoard& captains, const BoostPool& boosts,
                           const ApplicationTimePersistence& lastSaved, IdleSavegame& idle)
      : _ships(ships),
        _data(data),
        _captains(captains),
        _boosts(boosts),
        _lastSaved(lastSaved),
        _idle(idle) {}

  void UpdateRewardsForSeconds(std::int64_t seconds);  // since the game was last saved

 private:
  using Factors = std::map<DateTimeInterval, double>;
  Factors FactorsIn(const DateTimeInterval& absence) const;
  void Settle(ShipPersistence& ship, double seconds, const Factors& boosts);

  const ShipsPoolPersistence& _ships;
  const ShipsData& _data;
  const CaptainsOnBoard& _captains;
  const BoostPool& _boosts;
  const ApplicationTimePersistence& _lastSaved;
  IdleSavegame& _idle;
};

}  // namespace varnholt
