#pragma once
#include "game/captains/CaptainAssignmentsPersistence.h"
#include "game/fleet/ShipModel.h"
#include "game/ships/ShipPanelModel.h"
#include "game/ships/ShipSpritesConfig.h"
#include "game/shipyard/InventoryShipItemView.h"
#include "game/shipyard/ShipyardTexts.h"

namespace varnholt {

// A card of the inventory. A tap opens the ship's panel, where she gets a dock or is sold.
class InventoryShipController {
 public:
  using Factory = varnholt::Factory<InventoryShipController(InventoryShipItemView& view, ShipModel& ship)>;
  InventoryShipController(InventoryShipItemView& view, ShipModel& ship, IDisposer& life,
                          const ShipsData& data, const ShipSpritesConfig& sprites, ShipPanelModel& shipPanel,
                          const CaptainAssignmentsPersistence& captains, const ShipyardTexts& texts);
};

}  // namespace varnholt
