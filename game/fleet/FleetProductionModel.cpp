#include "game/fleet/FleetProductionModel.h"

#include "base/reactive/Merge.h"

namespace varnholt {

FleetProductionModel::FleetProductionModel(IDisposer& life, const ShipsPoolPersistence& fleet,
                                           const ShipPerformance& performance, const CaptainsPool& captains,
                                           const CaptainAssignmentsPersistence& assignments,
                                           const BoostPool& boosts)
    : _fleet(fleet),
      _performance(performance),
      _production(ToProperty(CombineLatest(_base, boosts.BoostFactor(),
                                           [](double base, double factor) { return base * factor; }),
                             life)) {
  SubscribeForEachEntry(life, fleet.ShipPool(), [this](IDisposer& entry, const auto& ship) {
    const auto stored = ship->ShipLocation()
                            .Select([](ShipLocation at) { return at == ShipLocation::Inventory; })
                            .DistinctUntilChanged();
    MergeAsUnit(ship->Level().Skip(1), ship->IsAutomated().Skip(1), stored.Skip(1)).Subscribe(entry, [this] {
      Count();
    });
  });
  for (const auto& [id, captain] : captains.CaptainModels())
    MergeAsUnit(captain->Stars().Skip(1), captain->Level().Skip(1)).Subscribe(life, [this] { Count(); });
  MergeAsUnit(fleet.ShipsCount(), assignments.CaptainAssignments().ObserveCountChanged())
      .Subscribe(life, [this] { Count(); });
}

void FleetProductionModel::Count() {
  double base = 0;
  for (const auto& ship : _fleet.ShipPool())
    if (ship->IsAutomated().Value() && ship->ShipLocation().Value() != ShipLocation::Inventory)
      base += _performance.LootPerSecond(*ship);
  _base.Set(base);
}

}  // namespace varnholt
