/*
 * Keeps two collections current: the ship types whose parts reach the buy cost, and the indices of
 * free docks whose size fits one of those types. Part counts drive the first collection. The
 * second follows from it and from what lies in each dock.
 */
#include "game/fleet/shipyard/AvailableShipsModel.h"

#include <algorithm>

#include "base/reactive/CombineLatest.h"

namespace varnholt {
namespace {

// Listeners hear only of what changes.
void SetMember(ReactiveCollection<std::int32_t>& all, std::int32_t item, bool member) {
  // With a cost of 10, going from 12 to 13 parts ends here; the check also keeps an item from
  // being added twice.
  if (member == all.Contains(item)) return;
  if (member)
    all.Add(item);
  else
    all.Remove(item);
}

}  // namespace

AvailableShipsModel::AvailableShipsModel(IDisposer& life, const ShipsData& shipTable,
                                         ShipPartsPersistence& parts, const DocksPoolPersistence& ownDocks)
    : _shipTable(shipTable) {
  for (const std::int32_t type : shipTable.ShipTypesAvailable())
    parts.GetShipParts(type).Subscribe(life, [this, type](std::int32_t owned) {
      SetMember(_ships, type, owned >= _shipTable.GetBuyCost(type));
    });
  for (const auto& dock : ownDocks.DocksPool()) Watch(life, *dock);
  ownDocks.DocksPool().ObserveAdd().Subscribe(life,
                                              [this, &life](const auto& added) { Watch(life, *added.item); });
}

void AvailableShipsModel::Watch(IDisposer& life, const DockPersistence& dock) {
  // Watching the count is enough: SetMember adds or removes one type at a time, so no change of
  // _ships leaves it the same.
  CombineAsUnit(dock.DockedShipId(), _ships.ObserveCountChanged(true)).Subscribe(life, [this, &dock] {
    SetMember(_docks, dock.DockIndex(), dock.IsFree() && FitsShip(dock));
  });
}

bool AvailableShipsModel::FitsShip(const DockPersistence& dock) const {
  return std::ranges::any_of(
      _ships, [&](std::int32_t type) { return _shipTable.GetShipSizeType(type) == dock.DockSize(); });
}

}  // namespace varnholt
