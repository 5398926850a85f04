#pragma once
#include "game/economy/ShipPartsPersistence.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/docks/DocksPoolPersistence.h"

namespace varnholt {

// Which ships there are enough parts for, and which empty docks could take one of them. Whether the player
// knows how to build them is another question.
class AvailableShipsModel {
 public:
  AvailableShipsModel(IDisposer& life, const ShipsData& shipTable, ShipPartsPersistence& parts,
                      const DocksPoolPersistence& ownDocks);

  const ReactiveCollection<std::int32_t>& AvailableShipsToBuild() const { return _ships; }         // types
  const ReactiveCollection<std::int32_t>& DocksWithAvailableShipsToBuy() const { return _docks; }  // indices

 private:
  void Watch(IDisposer& life, const DockPersistence& dock);
  bool FitsShip(const DockPersistence& dock) const;

  const ShipsData& _shipTable;
  ReactiveCollection<std::int32_t> _ships, _docks;
};

}  // namespace varnholt
