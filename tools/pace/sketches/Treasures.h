#pragma once
#include "game/balance/BoostCardsConfig.h"
#include "tools/pace/Diary.h"
#include "tools/pace/sketches/Missions.h"

namespace varnholt::pace::sketches {

// Treasures have no rules yet, and no shop sells anything for gems.
class Treasures {
 public:
  Treasures(World& world, Diary& diary, Missions& missions);

  // The seconds it takes; 0 when there is nothing to do. Whoever has so much income buys what costs little.
  double Play(double income);

 private:
  double SpendGems();
  double Own(const BoostCardsMapping& treasure);

  World& _world;
  Diary& _diary;
  Missions& _missions;
  const BoostCardsConfig& _config;
  std::map<std::int32_t, double> _ready;  // when each can be used again
  bool _isBuilt = false;
};

}  // namespace varnholt::pace::sketches
