#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/screen/panels/PanelRequests.h"

namespace varnholt {

// A key for every panel, in the order of the alphabet. Those that need an occasion show little without it.
class PanelsCheatsContainer final : public AbstractCheatContainer {
 public:
  PanelsCheatsContainer(IDisposer& life, CheatConsole& console, const OpenPanelService& openPanels)
      : AbstractCheatContainer(life, console) {
    Category("Panels");
    for (const auto& [view, controller] : openPanels.All())
      Key(view.c_str(), [&open = controller] { open.OnNext(); });
  }
};

}  // namespace varnholt
