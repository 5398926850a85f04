/*
 * Works out which type of ship could lie in the dock that is bought next. The constructor merges
 * changes of docks, ships and blueprints into one signal, and each signal makes FindShip compute
 * the answer anew from current values.
 */
#include "game/harbour/NextDockModel.h"

#include <algorithm>

#include "base/reactive/Merge.h"

namespace varnholt {

// _around has to be set before _ship, because FindShip reads it.
NextDockModel::NextDockModel(IDisposer& life, const Surroundings& around)
    : _around(around),
      _ship(ToProperty(MergeAsUnit(around.Docks.Count(), around.Docks.CurrentAvailableDocksTypes(),
                                   around.Fleet.ShipsCount(),
                                   around.Available.AvailableShipsToBuild().ObserveCountChanged(),
                                   around.Blueprints.UnlockedBlueprints().ObserveCountChanged())
                           .Select([this](Unit) { return FindShip(); }),
                       life)) {}

std::optional<std::int32_t> NextDockModel::FindShip() const {
  if (_around.Docks.MaxDocks().Value()) return {};
  const std::int32_t dock = _around.Docks.Count().Value();
  const auto& gifts = _around.FirstChests.DockChestReward();
  if (const auto gift = gifts.find(dock); gift != gifts.end())  // the dock comes with parts for this ship
    return _around.ChestTable.ChestLootTable(gift->second).front().first;

  const SizeType size = _around.DockTable.GetDockType(dock);
  const std::vector<SizeType>& free = _around.Docks.CurrentAvailableDocksTypes().Value();
  // With 2 empty docks of this size the sum starts at -2, so 2 spare ships give 0 and no answer,
  // while a third makes it 1.
  std::int64_t ships = -std::ranges::count(free, size);  // the empty docks have theirs first
  std::optional<std::int32_t> best;
  const auto add = [&](std::int32_t type, std::int64_t count) {
    if (count == 0 || _around.ShipTable.GetShipSizeType(type) != size) return;
    ships += count;
    // An empty optional is less than any value, so the highest type wins.
    best = std::max(best, std::optional(type));
  };
  for (const auto& ship : _around.Fleet.ShipPool())
    add(ship->ShipType(), ship->ShipLocation().Value() == ShipLocation::Inventory);
  // Whole ships only: 250 parts at a cost of 100 count as 2.
  for (const std::int32_t type : _around.Blueprints.UnlockedBlueprints())
    add(type, _around.Parts.GetShipParts(type).Value() / _around.ShipTable.GetBuyCost(type));
  return ships > 0 ? best : std::nullopt;
}

}  // namespace varnholt
