#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/cheats/CheatConsole.h"
#include "game/fleet/tavern/CaptainsGatchaPanelView.h"
#include "game/screen/panels/PanelRequests.h"

namespace varnholt {

class QuickCheatsContainer final : public AbstractCheatContainer {
 public:
  QuickCheatsContainer(IDisposer& life, CheatConsole& console, OpenPanelService& openPanels)
      : AbstractCheatContainer(life, console) {
    Category("QuickCheats");
    Key("ShowCaptainWon", [&console, &openPanels] {
      console.Close();
      openPanels.OpenPanel<CaptainsGatchaPanelView>();
    });
  }
};

}  // namespace varnholt
