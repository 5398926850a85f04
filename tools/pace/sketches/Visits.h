#pragma once
#include "tools/pace/sketches/Missions.h"

namespace varnholt::pace::sketches {

// The calendar and the piles of gold, which nobody has built yet.
class Visits {
 public:
  Visits(World& world, Missions& missions);

  void Begin();
  double CollectPile();  // the seconds it takes; 0 when there is none

 private:
  World& _world;
  Missions& _missions;
  std::vector<double> _collected;  // when each kind of pile was
  std::int32_t _day = -1;
  std::size_t _gifts = 0;
};

}  // namespace varnholt::pace::sketches
