#pragma once
#include "tools/pace/Diary.h"
#include "tools/pace/World.h"

namespace varnholt::pace {

// Draws captains, and puts each aboard the ship that gains most by it.
class Captains {
 public:
  Captains(World& world, Diary& diary);

  double Draw();  // the seconds it takes; 0 when there are not enough coins
  // Fighters to the strongest ships, traders and sailors to those of the others that earn most.
  void Assign();

 private:
  World& _world;
  Diary& _diary;
};

}  // namespace varnholt::pace
