#include "game/fleet/shipyard/ShipyardTutorialModel.h"

#include <algorithm>
#include <set>

#include "base/reactive/CombineLatest.h"

namespace varnholt {

ShipyardTutorialModel::ShipyardTutorialModel(IDisposer& life, const TutorialPersistence& tutorial,
                                             const ShipsPoolPersistence& ships,
                                             const ShipBlueprintPersistence& blueprints,
                                             const ShipsData& data)
    : _tutorial(tutorial),
      _onBuy(ToProperty(CombineLatest(tutorial.FirstDockBought(), tutorial.FirstShipBought(),
                                      [](bool dock, bool ship) { return dock && !ship; }),
                        life)),
      _onBuild(ToProperty(CombineUsingAnd(_onBuy, tutorial.ShipyardBuilt().Negate()), life)),
      _onBuilding(
          ToProperty(CombineUsingAnd(_onBuy, tutorial.ShipyardBuilt(), _shipyardOpen.Negate()), life)),
      _inventoryUnlocked(
          ToProperty(CombineLatest(blueprints.UnlockedBlueprints().ObserveCountChanged(true), _shipWaits,
                                   [&blueprints, &data](std::int32_t, bool waits) {
                                     return waits || HasChoice(blueprints, data);
                                   }),
                     life)) {
  ships.ShipsCount().Subscribe(life, [&tutorial](std::int32_t count) {
    if (count > 1) tutorial.FirstShipBought().Set(true);
  });
  SubscribeForEachEntry(life, ships.ShipPool(), [this, &ships](IDisposer& entryLife, const auto& ship) {
    ship->ShipLocation().Subscribe(entryLife, [this, &ships] {
      _shipWaits.Set(std::ranges::any_of(ships.ShipPool(), [](const auto& s) {
        return s->ShipLocation().Value() == ShipLocation::Inventory;
      }));
    });
  });
}

bool ShipyardTutorialModel::HasChoice(const ShipBlueprintPersistence& blueprints, const ShipsData& data) {
  std::set<SizeType> sizes;
  return std::ranges::any_of(blueprints.UnlockedBlueprints(), [&](std::int32_t type) {
    return !sizes.insert(data.GetShipSizeType(type)).second;
  });
}

}  // namespace varnholt
