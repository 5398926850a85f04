/*
 * Keeps one model for each ship record in the fleet: it builds them for the records already there,
 * then follows additions and removals for as long as life lasts.
 */
#include "game/fleet/ShipModelPool.h"

#include <algorithm>

namespace varnholt {

ShipModelPool::ShipModelPool(IDisposer& life, const ShipsPoolPersistence& fleet,
                             const ShipModel::Factory& make) {
  for (const auto& ship : fleet.ShipPool()) _ships.Add(make(*ship));
  // The factory is held by reference, so it must outlive this subscription.
  fleet.ShipPool().ObserveAdd().Subscribe(
      life, [this, &make](const auto& added) { _ships.Add(make(*added.item)); });
  fleet.ShipPool().ObserveRemove().Subscribe(life, [this](const auto& removed) {
    // Matched by the record's address, not by id, since the model refers to that very record.
    const auto ship = std::ranges::find_if(
        _ships, [&removed](const Ship& s) { return &s->SavedShip == removed.item.get(); });
    if (ship != _ships.end()) _ships.RemoveAt(static_cast<std::size_t>(ship - _ships.begin()));
  });
}

ShipModel* ShipModelPool::GetShipModel(std::string_view id) const {
  const auto ship = std::ranges::find_if(_ships, [id](const Ship& s) { return s->Id() == id; });
  return ship == _ships.end() ? nullptr : ship->get();
}

}  // namespace varnholt
