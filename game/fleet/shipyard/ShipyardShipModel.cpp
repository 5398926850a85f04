#include "game/fleet/shipyard/ShipyardShipModel.h"

#include <algorithm>
#include <stdexcept>

#include "base/reactive/CombineLatest.h"
#include "game/balance/RewardItem.h"
#include "game/balance/RewardType.h"

namespace varnholt {
namespace {

IReadOnlyReactiveProperty<bool> Known(IDisposer& life, const ShipBlueprintPersistence& blueprints,
                                      std::optional<std::int32_t> shipType) {
  return ToProperty(
      blueprints.UnlockedBlueprints().ObserveCountChanged(true).Select([&blueprints, shipType](std::int32_t) {
        return shipType && blueprints.UnlockedBlueprints().Contains(*shipType);
      }),
      life);
}

}  // namespace

ShipyardShipModel::ShipyardShipModel(std::int32_t shipType, IDisposer& life, const ShipsData& shipTable,
                                     ShipPartsPersistence& parts, const ShipBlueprintPersistence& blueprints,
                                     const ShipPartExchangeData& exchangeTable, const DocksModelPool& docks,
                                     ShipsPoolPersistence& fleet, IAnalyticsLogger& diary)
    : _shipType(shipType),
      _cost(shipTable.GetBuyCost(shipType)),
      _size(shipTable.GetShipSizeType(shipType)),
      _fleet(fleet),
      _diary(diary),
      _parts(parts.GetShipParts(shipType)),
      _unlocked(Known(life, blueprints, shipType)),
      _canAfford(ToProperty(_parts.Select([this](std::int32_t owned) { return owned >= _cost; }), life)),
      _canBuy(ToProperty(CombineUsingAnd(_canAfford, _unlocked), life)),
      _canExchange(Known(life, blueprints, exchangeTable.GetShipExchangeTargetForId(shipType))),
      _toInventory(
          ToProperty(docks.CurrentAvailableDocksTypes().Select([this](const std::vector<SizeType>& free) {
            return std::ranges::count(free, _size) == 0;
          }),
                     life)) {}

ShipPersistence& ShipyardShipModel::BuyShip() {
  if (!_canAfford.Value()) throw std::logic_error("Not enough Parts");
  _parts.Set(_parts.Value() - _cost);
  ShipPersistence& ship = _fleet.AddShip(
      _shipType, _toInventory.Value() ? ShipDeliveryLocation::Inventory : ShipDeliveryLocation::Dock);
  _diary.LogShipBought({RewardType::Ship, _shipType, 1}, _cost);
  return ship;
}

}  // namespace varnholt
