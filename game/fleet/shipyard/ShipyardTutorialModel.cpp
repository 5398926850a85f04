#include "game/fleet/shipyard/ShipyardTutorialModel.h"

#include <algorithm>
#include <set>

#include "base/reactive/CombineLatest.h"

namespace varnholt {

ShipyardTutorialModel::ShipyardTutorialModel(IDisposer& life, const TutorialPersistence& tutorial,
                                             const ShipsPoolPersistence& fleet,
                                             const ShipBlueprintPersistence& blueprints,
                                             const ShipsData& shipTable)
    : _tutorial(tutorial),
      _onBuy(ToProperty(CombineLatest(tutorial.FirstDockBought(), tutorial.FirstShipBought(),
                                      [](bool dock, bool ship) { return dock && !ship; }),
                        life)),
      _onBuild(ToProperty(CombineUsingAnd(_onBuy, tutorial.ShipyardBuilt().Negate()), life)),
      _onBuilding(
          ToProperty(CombineUsingAnd(_onBuy, tutorial.ShipyardBuilt(), _shipyardOpen.Negate()), life)),
      _inventoryUnlocked(
          ToProperty(CombineLatest(blueprints.UnlockedBlueprints().ObserveCountChanged(true), _waiting,
                                   [&blueprints, &shipTable](std::int32_t, std::int32_t waiting) {
                                     return waiting > 0 || HasChoice(blueprints, shipTable);
                                   }),
                     life)) {
  const auto count = [this, &fleet] {
    _waiting.Set(static_cast<std::int32_t>(std::ranges::count_if(fleet.ShipPool(), [](const auto& ship) {
      return ship->ShipLocation().Value() == ShipLocation::Inventory;
    })));
  };
  fleet.ShipsCount().Subscribe(life, [&tutorial, count](std::int32_t ships) {
    if (ships > 1) tutorial.FirstShipBought().Set(true);
    count();
  });
  SubscribeForEachEntry(life, fleet.ShipPool(), [count](IDisposer& entryLife, const auto& ship) {
    ship->ShipLocation().Skip(1).Subscribe(entryLife, count);
  });
}

bool ShipyardTutorialModel::HasChoice(const ShipBlueprintPersistence& blueprints, const ShipsData& data) {
  std::set<SizeType> sizes;
  return std::ranges::any_of(blueprints.UnlockedBlueprints(), [&](std::int32_t type) {
    return !sizes.insert(data.GetShipSizeType(type)).second;
  });
}

}  // namespace varnholt
