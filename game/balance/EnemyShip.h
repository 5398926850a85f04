#pragma once
#include <cstdint>

namespace varnholt {

// One of the enemies of a battle.
struct EnemyShip {
  std::int32_t shipType = 0, shipLevel = 0;
  bool isBoss = false;
  bool operator==(const EnemyShip&) const = default;
};

}  // namespace varnholt
