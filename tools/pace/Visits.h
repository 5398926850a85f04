#pragma once
#include <deque>

#include "game/balance/RandomLootConfig.h"
#include "tools/pace/World.h"

namespace varnholt::pace {

// What waits on the island for whoever comes by: the day's gift, and piles of gold.
class Visits {
 public:
  explicit Visits(World& world);
  double Collect();  // the seconds it takes; 0 when there is nothing

 private:
  World& _world;
  std::deque<RandomLoot> _piles;
};

}  // namespace varnholt::pace
