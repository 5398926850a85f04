#pragma once
#include <string>

#include "game/shell/savegame/GameSavegame.h"

namespace varnholt {

// What a new player begins with: a ship in its dock and the blueprints of two types.
GameSavegame NewSavegame(DateTime now, const std::string& clientVersion, const std::string& clientBuild);

}  // namespace varnholt
