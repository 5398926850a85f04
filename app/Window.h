#pragma once
#include "app/Device.h"

namespace varnholt {

// Shows the game in a resizable window until the player closes it.
// Throws, with a sentence for the player, when this machine has no display.
void PlayInWindow(Device& device, const Options& options);

}  // namespace varnholt
