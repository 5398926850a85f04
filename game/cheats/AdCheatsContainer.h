#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/videos/cashship/InstantCashAdShipModel.h"
#include "game/videos/energyad/EnergyAdModel.h"

namespace varnholt {

// Offers now what a video gives now and then.
class AdCheatsContainer final : public AbstractCheatContainer {
 public:
  AdCheatsContainer(IDisposer& life, CheatConsole& console, EnergyAdModel& energy,
                    InstantCashAdShipModel& ship)
      : AbstractCheatContainer(life, console) {
    Category("Ads");
    Key("ShowAdsBubble", [&energy, &ship] {
      energy.ShowBubble();
      ship.ShowBubble();
    });
  }
};

}  // namespace varnholt
