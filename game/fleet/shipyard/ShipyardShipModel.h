#pragma once
#include "base/container/Factory.h"
#include "game/economy/ShipPartsPersistence.h"
#include "game/fleet/ShipsPoolPersistence.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/fleet/shipyard/ShipBlueprintPersistence.h"
#include "game/fleet/shipyard/ShipPartExchangeData.h"
#include "game/reports/analytics/IAnalyticsLogger.h"

namespace varnholt {

// One type of ship, as the shipyard builds it: from parts, into a free dock or else into the inventory.
class ShipyardShipModel {
 public:
  using Factory = varnholt::Factory<ShipyardShipModel(std::int32_t shipType)>;
  ShipyardShipModel(std::int32_t shipType, IDisposer& life, const ShipsData& shipTable,
                    ShipPartsPersistence& parts, const ShipBlueprintPersistence& blueprints,
                    const ShipPartExchangeData& exchangeTable, const DocksModelPool& docks,
                    ShipsPoolPersistence& fleet, IAnalyticsLogger& diary);

  std::int32_t ShipType() const { return _shipType; }
  SizeType ShipSizeType() const { return _size; }
  std::int32_t PartsNeeded() const { return _cost; }
  const IReadOnlyReactiveProperty<std::int32_t>& Parts() const { return _parts; }

  const IReadOnlyReactiveProperty<bool>& Unlocked() const { return _unlocked; }  // there are plans of her
  const IReadOnlyReactiveProperty<bool>& CanAfford() const { return _canAfford; }
  const IReadOnlyReactiveProperty<bool>& CanBuy() const { return _canBuy; }
  const IReadOnlyReactiveProperty<bool>& CanExchange() const { return _canExchange; }
  // No dock is free for her.
  const IReadOnlyReactiveProperty<bool>& ShowConfirmationBuyToInventory() const { return _toInventory; }

  ShipPersistence& BuyShip();  // throws when there are not enough parts

 private:
  const std::int32_t _shipType, _cost;
  const SizeType _size;
  ShipsPoolPersistence& _fleet;
  IAnalyticsLogger& _diary;
  const ReactiveProperty<std::int32_t>& _parts;
  const IReadOnlyReactiveProperty<bool> _unlocked, _canAfford, _canBuy, _canExchange, _toInventory;
};

}  // namespace varnholt
