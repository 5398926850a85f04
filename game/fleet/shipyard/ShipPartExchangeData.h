#pragma once
#include <algorithm>
#include <optional>

#include "game/balance/SagaBattlesData.h"
#include "game/fleet/ShipsData.h"

namespace varnholt {

// Parts become parts of the next larger type that lies in the same docks.
class ShipPartExchangeData {
 public:
  ShipPartExchangeData(const SagaBattlesData& sagaTable, const ShipsData& shipTable)
      : _sagaTable(sagaTable), _shipTable(shipTable) {}

  // None for types that can't be exchanged.
  std::optional<std::int32_t> GetShipExchangeTargetForId(std::int32_t shipType) const {
    if (GetExchangeRate(shipType) <= 0) return {};
    const auto next =
        _sagaTable.GetNextShipBlueprintsAfterBattleLevel(_sagaTable.GetBlueprintUnlockPoint(shipType));
    const SizeType size = _shipTable.GetShipSizeType(shipType);
    const auto target = std::ranges::find_if(
        next, [&](std::int32_t type) { return _shipTable.GetShipSizeType(type) == size; });
    return target == next.end() ? std::nullopt : std::optional(*target);
  }
  // Parts to give for one of the target's.
  std::int32_t GetExchangeRate(std::int32_t shipType) const {
    return _shipTable.GetCardExchangeRateForShip(shipType);
  }

 private:
  const SagaBattlesData& _sagaTable;
  const ShipsData& _shipTable;
};

}  // namespace varnholt
