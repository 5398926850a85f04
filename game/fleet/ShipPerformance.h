#pragma once
#include "game/fleet/ShipPersistence.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/captains/CaptainsOnBoard.h"

namespace varnholt {

// What a ship brings home, and how long that takes her, with the captain on board. Whoever shows it or pays
// for it asks here: so she earns the same whether the player looks on or sleeps.
class ShipPerformance {
 public:
  ShipPerformance(const ShipsData& shipTable, const CaptainsOnBoard& onBoard)
      : _shipTable(shipTable), _onBoard(onBoard) {}

  double Capacity(const ShipPersistence& ship) const { return Capacity(ship, ship.Level().Value()); }
  double Capacity(const ShipPersistence& ship, std::int32_t level) const {
    return _shipTable.GetCapacity(ship.ShipType(), level) * _onBoard.CapacityMultiplier(ship.Id());
  }
  double Speed(const ShipPersistence& ship, std::int32_t level) const {  // per cent
    return _shipTable.GetSpeedPerCent(ship.ShipType(), level) * _onBoard.SpeedMultiplier(ship.Id());
  }
  double SailTime(const ShipPersistence& ship) const { return SailTime(ship, ship.Level().Value()); }
  double SailTime(const ShipPersistence& ship, std::int32_t level) const {  // seconds
    return _shipTable.GetSailTimeDuration(ship.ShipType(), level) / _onBoard.SpeedMultiplier(ship.Id());
  }
  double LootPerSecond(const ShipPersistence& ship) const {
    return LootPerSecond(ship, ship.Level().Value());
  }
  double LootPerSecond(const ShipPersistence& ship, std::int32_t level) const {
    return Capacity(ship, level) / SailTime(ship, level);
  }

 private:
  const ShipsData& _shipTable;
  const CaptainsOnBoard& _onBoard;
};

}  // namespace varnholt
