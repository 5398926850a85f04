#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/cheats/CheatConsole.h"
#include "game/cheats/CheatSavegamesView.h"
#include "game/screen/panels/PanelRequests.h"

namespace varnholt {

class SavegamesCheatContainer final : public AbstractCheatContainer {
 public:
  SavegamesCheatContainer(IDisposer& life, CheatConsole& console, OpenPanelService& panels)
      : AbstractCheatContainer(life, console) {
    Category("Savegames");
    Key("ShowSavegames", [&console, &panels] {
      console.Close();  // it would lie over the panel
      panels.OpenPanel<CheatSavegamesView>();
    });
  }
};

}  // namespace varnholt
