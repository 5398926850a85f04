#pragma once
#include <cstdint>
#include <string>

#include "game/balance/SizeType.h"
#include "game/fleet/ships/ShipSprites.h"

namespace varnholt {

// Parts out of a chest, ready to be shown.
struct ShipPartRewardItemPayload {
  const ShipSprites* ShipVisualConfig = nullptr;
  std::string ShipName, ShipTypeLoca;
  std::int32_t ShipType = 0;
  SizeType ShipSize = SizeType::S;
  std::int32_t PartsAdded = 0, PartsNeeded = 0, TotalPartsAmountBefore = 0;

  std::int32_t TotalPartsAmount() const { return TotalPartsAmountBefore + PartsAdded; }
  bool CouldBeBoughtBefore() const { return TotalPartsAmountBefore >= PartsNeeded; }
  bool CanBeBought() const { return TotalPartsAmount() >= PartsNeeded; }
  // Large ships glow.
  bool IsRare() const { return ShipSize >= SizeType::L; }
};

}  // namespace varnholt
