#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/cheats/CheatConsole.h"
#include "game/fleet/tavern/CaptainsGatchaPanelView.h"
#include "game/screen/panels/PanelRequests.h"

namespace varnholt {

class QuickCheatsContainer final : public AbstractCheatContainer {
 public:
  QuickCheatsContainer(IDisposer& life, CheatConsole& console, OpenPanelService& panels)
      : AbstractCheatContainer(life, console) {
    Category("QuickCheats");
    Key("ShowCaptainWon", [&console, &panels] {
      console.Close();
      panels.OpenPanel<CaptainsGatchaPanelView>();
    });
  }
};

}  // namespace varnholt
