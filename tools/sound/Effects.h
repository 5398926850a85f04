#pragma once
#include "tools/sound/Wave.h"

namespace varnholt::sound {

Wave Tap();      // a button
Wave Locked();   // a button that can't be used now
Wave Coin();     // cash comes in
Wave Panel();    // a panel opens
Wave Upgrade();  // a ship becomes better
Wave Bell();     // a ship sets sail
Wave Reward();   // something to celebrate
Wave Surf();
Wave Rattle();
Wave Lid();
Wave Card();  // a wave runs off and leaves the island

}  // namespace varnholt::sound
