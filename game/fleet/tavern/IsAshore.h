#pragma once
#include "game/fleet/ShipModelPool.h"
#include "game/fleet/captains/CaptainModel.h"

namespace varnholt {

// Whether a captain is hired and could sail, but doesn't. Who belongs to a ship in the shipyard sails
// nowhere.
inline bool IsAshore(const CaptainModel& captain, const ShipModelPool& ships) {
  const auto& shipId = captain.AssignedShip().Value();
  const ShipModel* const ship = shipId ? ships.GetShipModel(*shipId) : nullptr;
  return captain.Stars().Value() > 0 && (!ship || ship->Location().Value() == ShipLocation::Inventory);
}

}  // namespace varnholt
