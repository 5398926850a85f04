#pragma once
#include "game/balance/DockConfig.h"
#include "game/cheats/AbstractCheatContainer.h"
#include "game/videos/cashship/InstantCashAdShipModel.h"
#include "game/videos/energyad/EnergyAdModel.h"
#include "platform/ads/TestAdNetwork.h"

namespace varnholt {

// Offers now what a video gives now and then, and takes videos away.
class AdCheatsContainer final : public AbstractCheatContainer {
 public:
  AdCheatsContainer(IDisposer& life, CheatConsole& console, EnergyAdModel& energy,
                    InstantCashAdShipModel& ship, TestAdNetwork& network, DockConfig& docks)
      : AbstractCheatContainer(life, console) {
    Category("Ads");
    Key("ShowAdsBubble", [&energy, &ship] {
      energy.ShowBubble();
      ship.ShowBubble();
    });
    Value("MediationStatus", [&network] { return network.Calls.Last(4); });  // what may be known
    Switch(
        "HasNoFill", [&network] { return network.HasNoFill; },
        [&network](bool none) { network.HasNoFill = none; });
    Switch(
        "FailsToDisplay", [&network] { return network.FailsToDisplay; },
        [&network](bool fails) { network.FailsToDisplay = fails; });
    Number("ForcedAdStartsOnDockPosition", docks.ForcedAdStartsOnDockPosition);
  }
};

}  // namespace varnholt
