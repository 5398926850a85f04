/*
 * Each ship in the pool gets a sub-context with her own models and controller, whether she is
 * there at the start or joins later, and it is disposed when she leaves the pool.
 */
#include "game/fleet/ships/ShipsInitializer.h"

#include "game/fleet/ships/ShipController.h"

namespace varnholt {
namespace {

struct ShipInstaller {
  void Install(Context& ship) {
    ship.Single<ShipTutorialModel>();
    ship.Single<ShipPositionProvider>();
    ship.Single<ShipAnimationModel>();
    ship.Single<ShipController>();
  }
};

}  // namespace

void ShipsInitializer::Initialize() {
  for (const auto& ship : _ships.ShipModels()) Show(ship);
  _ships.ShipModels().ObserveAdd().Subscribe(_life, [this](const auto& added) { Show(added.item); });
  _ships.ShipModels().ObserveRemove().Subscribe(_life, [this](const auto& removed) {
    // The entry leaves the map before its context is disposed; a ship without an entry is passed
    // over.
    if (const auto context = _shown.extract(removed.item.get())) context.mapped()->Dispose();
  });
}

void ShipsInitializer::Show(const ShipModelPool::Ship& ship) {
  _shown[ship.get()] = _contexts.Create<ShipInstaller>(_life, ship);
}

}  // namespace varnholt
