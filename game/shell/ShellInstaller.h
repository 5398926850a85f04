#pragma once
#include "engine/loop/Hardware.h"

namespace varnholt {

class Context;

// What the game has before any savegame is loaded: settings of the device, sound, sessions, facts about the
// build, and what covers the screen.
void InstallShell(Context& root, Hardware& hardware, void (*installFeatures)(Context&, Context&));

}  // namespace varnholt
