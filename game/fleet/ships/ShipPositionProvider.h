#pragma once
#include <string>
#include <vector>

#include "game/fleet/ShipModel.h"
#include "game/fleet/docks/DocksPoolPersistence.h"
#include "game/island/IslandView.h"

namespace varnholt {

// Where a ship lies, and her way from there to the open sea.
struct Berth {
  Vec2 DockedPosition;
  std::vector<Vec2> DockWayPoints;
  FacingDirection DockedOrientation;
};

// Knows the berth of one ship.
class ShipPositionProvider {
 public:
  ShipPositionProvider(const ShipModel& ship, const DocksPoolPersistence& ownDocks,
                       const ShipsData& shipTable, const IslandView& island)
      : _ship(ship), _ownDocks(ownDocks), _shipTable(shipTable), _island(island) {}

  Berth Find() const;

 private:
  std::int32_t Dock() const;

  const ShipModel& _ship;
  const DocksPoolPersistence& _ownDocks;
  const ShipsData& _shipTable;
  const IslandView& _island;
};

}  // namespace varnholt
