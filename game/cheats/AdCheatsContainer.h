#pragma once
#include "game/balance/DockConfig.h"
#include "game/cheats/AbstractCheatContainer.h"
#include "game/videos/cashship/InstantCashAdShipModel.h"
#include "game/videos/energyad/EnergyAdModel.h"
#include "platform/ads/TestAdNetwork.h"

namespace varnholt {

// Brings up at once what is otherwise offered now and then for a video, and lets videos fail.
class AdCheatsContainer final : public AbstractCheatContainer {
 public:
  AdCheatsContainer(IDisposer& life, CheatConsole& console, EnergyAdModel& energyAd,
                    InstantCashAdShipModel& cashShip, TestAdNetwork& network, DockConfig& docks)
      : AbstractCheatContainer(life, console) {
    Category("Ads");
    Key("ShowAdsBubble", [&energyAd, &cashShip] {
      energyAd.ShowBubble();
      cashShip.ShowBubble();
    });
    Value("MediationStatus", [&network] { return network.Calls.Last(4); });  // what it was told last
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
