#pragma once
#include <cstdint>

namespace varnholt {

// How strong a ship fights.
class IBattleShipStatsProvider {
 public:
  virtual ~IBattleShipStatsProvider() = default;
  virtual double GetHealth(std::int32_t shipType, std::int32_t level, bool forEnemy) const = 0;
  virtual double GetDamage(std::int32_t shipType, std::int32_t level,
                           bool forEnemy) const = 0;  // of one shot
  virtual double GetAttackFrequencyInSeconds(std::int32_t shipType, std::int32_t level,
                                             bool forEnemy) const = 0;  // between two
  virtual double GetDps(std::int32_t shipType, std::int32_t level,
                        bool forEnemy) const = 0;  // damage a second
};

}  // namespace varnholt
