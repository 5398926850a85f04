/*
 * The plain record of one ship, with its trip nested inside. Tell names each field to the record
 * reader or writer.
 */
#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"
#include "game/fleet/ShipLocation.h"
#include "game/fleet/ShipRouteSavegame.h"

namespace varnholt {

// A ship of the fleet.
struct ShipSavegame {
  std::string Id;
  std::int32_t ShipType = 0;
  std::int32_t Level = 0;
  ShipRouteSavegame AssignedRouteSavegame;
  bool IsAutomated = false;
  // A new record lies docked, with automation off and no cash due.
  varnholt::ShipLocation ShipLocation = varnholt::ShipLocation::Docked;
  void Tell(Fields& f) {
    f("Id", Id);
    f("ShipType", ShipType);
    f("Level", Level);
    f("AssignedRouteSavegame", AssignedRouteSavegame);
    f("IsAutomated", IsAutomated);
    f("ShipLocation", ShipLocation);
  }
};

}  // namespace varnholt
