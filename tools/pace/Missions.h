#pragma once
#include "game/balance/MissionRequirementType.h"
#include "tools/pace/Diary.h"
#include "tools/pace/World.h"

namespace varnholt::pace {

// Claims what is complete, and knows what is asked for.
class Missions {
 public:
  using Goal = MissionRequirementType;
  Missions(World& world, Diary& diary) : _world(world), _diary(diary) {}

  double Claim();  // the seconds it takes; 0 when there is none
  std::int32_t Claimed() const { return _claimed; }
  bool Want(Goal what) const;  // whether an open mission asks for it

 private:
  World& _world;
  Diary& _diary;
  std::int32_t _claimed = 0;
};

}  // namespace varnholt::pace
