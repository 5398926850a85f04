#pragma once
#include "game/daily/treasures/BoostCardModel.h"
#include "tools/pace/Diary.h"
#include "tools/pace/Missions.h"

namespace varnholt::pace {

// Plays each treasure whenever it is ready, and buys the next ones.
class Treasures {
 public:
  Treasures(World& world, Diary& diary, const Missions& missions)
      : _world(world), _diary(diary), _missions(missions) {}

  // The seconds it takes; 0 when there is nothing to do. What costs gold must be cheap beside the income.
  double Play(double income);
  // Saves for the next treasure, and buys beside it only what a mission asks for.
  double SpendGems();

 private:
  double Build(double income);
  double Acquire(BoostCardModel& treasure);

  World& _world;
  Diary& _diary;
  const Missions& _missions;
};

}  // namespace varnholt::pace
