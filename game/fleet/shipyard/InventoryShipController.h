#pragma once
#include "game/fleet/ShipModel.h"
#include "game/fleet/captains/CaptainAssignmentsPersistence.h"
#include "game/fleet/captains/CaptainsData.h"
#include "game/fleet/ships/ShipPanelModel.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/fleet/shipyard/InventoryShipItemView.h"
#include "game/fleet/shipyard/ShipyardTexts.h"

namespace varnholt {

// A card of the inventory. A tap opens the ship's panel, where she gets a dock or is sold.
class InventoryShipController {
 public:
  using Factory = varnholt::Factory<InventoryShipController(InventoryShipItemView& view, ShipModel& ship)>;
  InventoryShipController(InventoryShipItemView& view, ShipModel& ship, IDisposer& life,
                          const ShipsData& shipTable, const ShipSpritesConfig& shipSprites,
                          ShipPanelModel& shipPanel, const CaptainAssignmentsPersistence& assignments,
                          const CaptainsData& captainTable, const ShipyardTexts& texts);
};

}  // namespace varnholt
