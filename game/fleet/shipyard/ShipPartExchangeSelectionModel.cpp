/*
 * Keeps the chosen exchange consistent. A selection sets the target, a starting amount and two
 * permissions, which then follow the owned parts and the amount until the next selection.
 */
#include "game/fleet/shipyard/ShipPartExchangeSelectionModel.h"

#include <algorithm>
#include <stdexcept>

#include "base/reactive/CombineLatest.h"

namespace varnholt {

void ShipPartExchangeSelectionModel::Select(std::int32_t shipType) {
  // Otherwise the parts of the ship selected before would go on setting the permissions.
  _selection.Reset();
  _selectedShip.Set(shipType);
  _targetShip.Set(_exchangeTable.GetShipExchangeTargetForId(shipType));
  if (_targetShip.Value()) {
    const std::int32_t rate = _exchangeTable.GetExchangeRate(shipType);
    const auto& parts = _parts.GetShipParts(shipType);
    // The rate is above 0 here, or there would be no target. At a rate of 5, 17 parts start at 3;
    // 4 parts start at 1, which can't be exchanged yet.
    _amount.Set(std::max(1, parts.Value() / rate));
    CombineLatest(parts, _amount, [rate](std::int32_t owned, std::int32_t amount) {
      return owned / rate - amount;
    }).Subscribe(_selection, [this](std::int32_t left) {
      _canExchange.Set(_amount.Value() > 0 && left >= 0);
      _canIncrease.Set(left >= 1);
    });
  } else {
    _amount.Set(0);
    _canExchange.Set(false);
    _canIncrease.Set(false);
  }
  // Comes last, so that listeners find target, amount and permissions already set.
  _onSelect.OnNext();
}

void ShipPartExchangeSelectionModel::Exchange() {
  if (!_canExchange.Value()) throw std::logic_error("Can't Exchange if CanExchange is returning false");
  const std::int32_t amount = _amount.Value();
  // Listeners hear of it before the parts move and still read the old counts.
  _onExchange.OnNext(amount);
  const auto& given = _parts.GetShipParts(_selectedShip.Value());
  const auto& got = _parts.GetShipParts(_targetShip.Value().value());
  given.Set(given.Value() - amount * _exchangeTable.GetExchangeRate(_selectedShip.Value()));
  got.Set(got.Value() + amount);
}

}  // namespace varnholt
