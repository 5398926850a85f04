#pragma once
#include <cstdint>

#include "game/economy/IdleSavegame.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/ShipsPoolPersistence.h"

namespace varnholt {

// Settles the trips that ended while nobody played. Their cash is written down for the player to collect.
class IdleCashCalculationModel {
 public:
  static constexpr double kIdleFactor = 0.1;  // of all trips after the one that was under way

  IdleCashCalculationModel(ShipsPoolPersistence& ships, const ShipsData& data, IdleSavegame& idle)
      : _ships(ships), _data(data), _idle(idle) {}

  void UpdateRewardsForSeconds(std::int64_t seconds);

 private:
  void Settle(ShipPersistence& ship, double seconds);

  ShipsPoolPersistence& _ships;
  const ShipsData& _data;
  IdleSavegame& _idle;
};

}  // namespace varnholt
