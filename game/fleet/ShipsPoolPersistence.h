#pragma once
#include <list>
#include <memory>
#include <string_view>
#include <vector>

#include "base/logging/IMVPLogger.h"
#include "game/fleet/ShipDeliveryLocation.h"
#include "game/fleet/ShipPersistence.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/ShipsPoolSavegame.h"
#include "game/fleet/docks/DocksPoolPersistence.h"

namespace varnholt {

// The player's ships, in the order in which they joined the fleet.
class ShipsPoolPersistence {
 public:
  using Ship = std::shared_ptr<ShipPersistence>;
  ShipsPoolPersistence(IDisposer& life, ShipsPoolSavegame& savegame, DocksPoolPersistence& ownDocks,
                       const ShipsData& shipTable, Scheduler& time, IMVPLogger& log);

  const ReactiveCollection<Ship>& ShipPool() const { return _ships; }
  const IReadOnlyReactiveProperty<std::int32_t>& ShipsCount() const { return _count; }
  ShipPersistence* GetShipPersistence(std::string_view id) const;  // null when there is none

  // Throws when it should go to a dock and none of its size is free.
  ShipPersistence& AddShip(std::int32_t shipType, ShipDeliveryLocation shipDeliveryLocation);
  // Its dock stays taken: whoever sells a ship frees it.
  void DeletePersistence(const ShipPersistence& ship);

 private:
  IDisposer& _life;
  ShipsPoolSavegame& _savegame;
  DocksPoolPersistence& _ownDocks;
  const ShipsData& _shipTable;
  Scheduler& _time;
  // Who still holds a ship that has left may go on using it; it is written to no savegame any more.
  std::list<ShipSavegame> _goneRecords;
  std::vector<Ship> _gone;
  ReactiveCollection<Ship> _ships;
  IReadOnlyReactiveProperty<std::int32_t> _count;
};

}  // namespace varnholt
