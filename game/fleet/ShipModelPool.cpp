#include "game/fleet/ShipModelPool.h"

#include <algorithm>

#include "game/ships/ShipViewInstaller.h"

namespace varnholt {

ShipModelPool::ShipModelPool(IDisposer& life, const ShipsPoolPersistence& ships,
                             const ShipModel::Factory& make, ISubContextFactory& contexts)
    : _life(life), _records(ships), _make(make), _contexts(contexts) {
  for (const auto& ship : ships.ShipPool()) _ships.Add(make(*ship));
}

void ShipModelPool::Initialize() {
  for (const Ship& ship : _ships) Show(ship);
  _records.ShipPool().ObserveAdd().Subscribe(_life, [this](const auto& added) {
    const Ship ship = _make(*added.item);
    Show(ship);
    _ships.Add(ship);
  });
  _records.ShipPool().ObserveRemove().Subscribe(_life, [this](const auto& removed) { Drop(*removed.item); });
}

ShipModel* ShipModelPool::GetShipModel(std::string_view id) const {
  const auto ship = std::ranges::find_if(_ships, [id](const Ship& s) { return s->Id() == id; });
  return ship == _ships.end() ? nullptr : ship->get();
}

void ShipModelPool::Show(const Ship& ship) {
  _shown[ship.get()] = _contexts.Create<ShipViewInstaller>(_life, ship);
}

void ShipModelPool::Drop(const ShipPersistence& record) {
  const auto ship = std::ranges::find_if(_ships, [&record](const Ship& s) { return &s->Ship == &record; });
  if (ship == _ships.end()) return;
  if (const auto context = _shown.extract(ship->get())) context.mapped()->Dispose();
  _ships.RemoveAt(static_cast<std::size_t>(ship - _ships.begin()));
}

}  // namespace varnholt
