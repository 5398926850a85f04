#pragma once
#include "tools/pace/Diary.h"
#include "tools/pace/World.h"

namespace varnholt::pace::sketches {

// Nobody can draw captains yet or send them to a ship by hand.
class Captains {
 public:
  Captains(World& world, Diary& diary) : _world(world), _diary(diary) {}

  double Draw();  // the seconds it takes; 0 when there are not enough coins
  void AddCard(std::int32_t captain);
  // Fighters to the strongest ships, traders and sailors to those of the others that earn most.
  void Assign();

 private:
  World& _world;
  Diary& _diary;
};

}  // namespace varnholt::pace::sketches
