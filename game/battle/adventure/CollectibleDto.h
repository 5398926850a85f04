#pragma once
#include "game/battle/adventure/AdventureCollectibleType.h"

namespace varnholt {

// One of the things that the player may choose from.
struct CollectibleDto {
  AdventureCollectibleType CollectibleType{};
  std::int32_t Grade = 0;  // 1 to 3
  double Modifier = 0;     // what it is worth at first
};

}  // namespace varnholt
