#pragma once
#include "base/reactive/CustomLifecycle.h"
#include "game/panels/PanelController.h"
#include "game/shipyard/ShipyardModel.h"
#include "game/shipyard/ShipyardPanelTrigger.h"
#include "game/shipyard/ShipyardPanelView.h"
#include "game/shipyard/ShipyardTabBuilderController.h"
#include "game/shipyard/ShipyardTabInventoryController.h"

namespace varnholt {

// Opens the shipyard where it is of most use, and lets the player look around in it.
class ShipyardPanelController final : public PanelController<ShipyardPanelView> {
 public:
  ShipyardPanelController(IDisposer& life, const Lazy<ShipyardPanelView>& view,
                          const PanelFramework& framework, ShipyardModel& shipyard,
                          ShipyardTutorialModel& tutorial, ShipyardTabBuilderController& builder,
                          ShipyardTabInventoryController& inventory, const DocksModelPool& docks,
                          const ShipsData& ships, const LocalizationKeys& texts,
                          const ShipyardPanelTrigger& trigger, Scheduler& scheduler);
  void Initialize() override;

 private:
  void InitializeView() override;
  void OpenFor(SizeType size, std::int32_t shipType);
  void ApplyFilter();
  void ShowSizeInfo();
  void ShowNews();
  void ToggleTooltip();

  PanelManagementService& _panels;
  ShipyardModel& _shipyard;
  ShipyardTutorialModel& _tutorial;
  ShipyardTabBuilderController& _builder;
  ShipyardTabInventoryController& _inventory;
  const DocksModelPool& _docks;
  const ShipsData& _ships;
  const LocalizationKeys& _texts;
  const ShipyardPanelTrigger& _trigger;
  Scheduler& _scheduler;
  CustomLifecycle _tooltip;
};

}  // namespace varnholt
