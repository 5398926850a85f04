#pragma once
#include <cstdint>

namespace varnholt {

// Where the player can be. OpenPreBattle is the way from the island to the battles' map, PreBattle the way
// back there after a fight.
enum class SceneLocation : std::int32_t {
  MainIsland = 0,
  OpenPreBattle = 8,
  PreBattle = 9,
  BattleGrounds = 10
};

}  // namespace varnholt
