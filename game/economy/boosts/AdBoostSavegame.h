#pragma once
#include "game/economy/boosts/BoostSavegame.h"

namespace varnholt {

// The boost that a video pays for.
struct AdBoostSavegame : BoostSavegame {};

}  // namespace varnholt
