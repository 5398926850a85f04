/*
 * Finds the type that a ship's parts can be exchanged for, or nothing if no later blueprint has
 * her dock size.
 */
#pragma once
#include <algorithm>
#include <optional>

#include "game/balance/SagaBattlesData.h"
#include "game/fleet/ShipsData.h"

namespace varnholt {

// Parts become parts of the next larger type that lies in the same docks.
class ShipPartExchangeData {
 public:
  ShipPartExchangeData(const SagaBattlesData& saga, const ShipsData& ships) : _saga(saga), _ships(ships) {}

  std::optional<std::int32_t> GetShipExchangeTargetForId(std::int32_t shipType) const {
    const auto next = _saga.GetNextShipBlueprintsAfterBattleLevel(_saga.GetBlueprintUnlockPoint(shipType));
    const SizeType size = _ships.GetShipSizeType(shipType);
    // The first match wins, so the order of the blueprints matters: for a ship of size 2 and
    // followers of sizes 1, 2 and 2, the second is taken.
    const auto target =
        std::ranges::find_if(next, [&](std::int32_t type) { return _ships.GetShipSizeType(type) == size; });
    return target == next.end() ? std::nullopt : std::optional(*target);
  }

 private:
  const SagaBattlesData& _saga;
  const ShipsData& _ships;
};

}  // namespace varnholt
