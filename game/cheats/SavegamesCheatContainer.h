#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/cheats/CheatConsole.h"
#include "game/cheats/CheatSavegamesView.h"
#include "game/hud/HudView.h"
#include "game/screen/panels/PanelRequests.h"

namespace varnholt {

// The test savegames are one tap away, as testers go from island to island all day.
class SavegamesCheatContainer final : public AbstractCheatContainer {
 public:
  SavegamesCheatContainer(IDisposer& life, CheatConsole& console, OpenPanelService& openPanels,
                          const HudView& hud, const ViewLoader& loader)
      : AbstractCheatContainer(life, console) {
    Node& button = loader.Load("CheatSavegamesButton", hud.SettingsPlace());
    button.Get<ReactiveButton>()->OnClickAsObservable().Subscribe(
        life, [&openPanels] { openPanels.OpenPanel<CheatSavegamesView>(); });
    Category("Savegames");
    Key("ShowSavegames", [&console, &openPanels] {
      console.Close();  // it would lie over the panel
      openPanels.OpenPanel<CheatSavegamesView>();
    });
    Switch(
        "Button", [&button] { return button.Visible(); },
        [&button](bool visible) { button.SetVisible(visible); });  // hidden for pictures of what players see
  }
};

}  // namespace varnholt
