#pragma once
#include <optional>

#include "base/reactive/CustomLifecycle.h"
#include "game/economy/ShipPartsPersistence.h"
#include "game/fleet/shipyard/ShipPartExchangeData.h"

namespace varnholt {

// The exchange that the player is thinking about: which parts, and for how many of the others.
class ShipPartExchangeSelectionModel {
 public:
  ShipPartExchangeSelectionModel(IDisposer& life, const ShipPartExchangeData& exchangeTable,
                                 ShipPartsPersistence& parts)
      : _exchangeTable(exchangeTable), _parts(parts), _selection(life) {}

  void Select(std::int32_t shipType);  // with as many as the player's parts are good for
  const Observable<Unit>& OnSelect() const { return _onSelect; }

  const IReadOnlyReactiveProperty<std::int32_t>& SelectedShip() const { return _selectedShip; }
  const IReadOnlyReactiveProperty<std::optional<std::int32_t>>& TargetShip() const { return _targetShip; }
  const IReadOnlyReactiveProperty<std::int32_t>& ExchangeAmount() const { return _amount; }  // parts to get
  void AdjustAmount(std::int32_t by) { _amount.Set(_amount.Value() + by); }
  const IReadOnlyReactiveProperty<bool>& CanExchange() const { return _canExchange; }
  const IReadOnlyReactiveProperty<bool>& CanIncreaseAmount() const { return _canIncrease; }

  void Exchange();                                                            // throws when it can't
  const Observable<std::int32_t>& OnExchange() const { return _onExchange; }  // the amount

 private:
  const ShipPartExchangeData& _exchangeTable;
  ShipPartsPersistence& _parts;
  CustomLifecycle _selection;
  ReactiveProperty<std::int32_t> _selectedShip{-1}, _amount;
  ReactiveProperty<std::optional<std::int32_t>> _targetShip;
  ReactiveProperty<bool> _canExchange, _canIncrease;
  Subject<Unit> _onSelect;
  Subject<std::int32_t> _onExchange;
};

}  // namespace varnholt
