#pragma once
#include "game/shell/savegame/SavegameData.h"
#include "packages/savegameframework/Savegame.h"

namespace varnholt {

using GameSavegame = Savegame<SavegameData>;

}  // namespace varnholt
