#include "game/fleet/FleetProductionModel.h"

#include "base/reactive/Merge.h"

namespace varnholt {

FleetProductionModel::FleetProductionModel(IDisposer& life, const ShipsPoolPersistence& ships,
                                           const ShipPerformance& performance, const CaptainsPool& captains,
                                           const CaptainAssignmentsPersistence& assignments,
                                           const BoostPool& boosts)
    : _ships(ships),
      _performance(performance),
      _production(ToProperty(CombineLatest(_base, boosts.BoostFactor(),
                                           [](double base, double factor) { return base * factor; }),
                             life)) {
  SubscribeForEachEntry(life, ships.ShipPool(), [this](IDisposer& entry, const auto& ship) {
    const auto stored = ship->ShipLocation()
                            .Select([](ShipLocation at) { return at == ShipLocation::Inventory; })
                            .DistinctUntilChanged();
    MergeAsUnit(ship->Level().Skip(1), ship->IsAutomated().Skip(1), stored.Skip(1)).Subscribe(entry, [this] {
      Count();
    });
  });
  for (const auto& [id, captain] : captains.CaptainModels())
    MergeAsUnit(captain->Stars().Skip(1), captain->Level().Skip(1)).Subscribe(life, [this] { Count(); });
  MergeAsUnit(ships.ShipsCount(), assignments.CaptainAssignments().ObserveCountChanged())
      .Subscribe(life, [this] { Count(); });
}

void FleetProductionModel::Count() {
  double base = 0;
  for (const auto& ship : _ships.ShipPool())
    if (ship->IsAutomated().Value() && ship->ShipLocation().Value() != ShipLocation::Inventory)
      base += _performance.LootPerSecond(*ship);
  _base.Set(base);
}

}  // namespace varnholt
