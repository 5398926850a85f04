#pragma once
#include "game/captains/CaptainAssignmentsPersistence.h"
#include "game/economy/ShipPartsPersistence.h"
#include "game/fleet/ShipsPoolPersistence.h"

namespace varnholt {

// What a ship has to do with when it moves or is sold.
struct Harbour {
  ShipsPoolPersistence& Ships;
  DocksPoolPersistence& Docks;
  ShipPartsPersistence& Parts;
  CaptainAssignmentsPersistence& Captains;
  const ShipsData& Data;
};

}  // namespace varnholt
