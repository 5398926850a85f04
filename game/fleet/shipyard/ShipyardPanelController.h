/*
 * Declares the controller of the shipyard panel, which stands between requests to open it, the
 * shipyard's state and the two lists inside. Initialize handles what must work while the panel is
 * closed, InitializeView what needs its view. The panel opens on top of others, as the strategy
 * given to the base class says.
 */
#pragma once
#include "base/reactive/CustomLifecycle.h"
#include "game/fleet/shipyard/ShipyardModel.h"
#include "game/fleet/shipyard/ShipyardPanelTrigger.h"
#include "game/fleet/shipyard/ShipyardPanelView.h"
#include "game/fleet/shipyard/ShipyardTabBuilderController.h"
#include "game/fleet/shipyard/ShipyardTabInventoryController.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Opens the shipyard where it is of most use, and lets the player look around in it.
class ShipyardPanelController final : public PanelController<ShipyardPanelView> {
 public:
  struct Surroundings {
    ShipyardModel& Shipyard;
    ShipyardTutorialModel& ShipyardGuide;
    ShipyardTabBuilderController& Builder;
    ShipyardTabInventoryController& Inventory;
    const DocksModelPool& Docks;
    const ShipsData& ShipTable;
    const ShipyardTexts& Texts;
    const ShipyardPanelTrigger& ShipyardPanel;
    ShipPanelModel& ShipPanel;
    Scheduler& Time;
  };
  ShipyardPanelController(IDisposer& life, const Lazy<ShipyardPanelView>& view,
                          const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop), _around(around) {}
  void Initialize() override;

 private:
  void InitializeView() override;
  // Every request to open ends here; a shipType of 0 leads to no ship in particular.
  void OpenFor(SizeType size, std::int32_t shipType);
  void ApplyFilter();
  void ShowSizeInfo();
  void ShowNews();

  // Only a reference, so the Surroundings must live as long as the controller.
  const Surroundings& _around;
};

}  // namespace varnholt
