#pragma once
#include "game/boosts/BoostSavegame.h"

namespace varnholt {

// The boost that a video pays for.
struct AdBoostSavegame : BoostSavegame {};

}  // namespace varnholt
