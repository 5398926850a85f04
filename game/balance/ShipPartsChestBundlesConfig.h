#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"
#include "game/balance/RowOf.h"

namespace varnholt {

struct ShipPartsChestPackageData {
  std::int32_t ConsumableId = 0;
  std::string Sprite;
  void Tell(Fields& f) {
    f("ConsumableId", ConsumableId);
    f("Sprite", Sprite);
  }
};

// How the chests look that the shop sells; their prices stand in ShipPartsChestIdentifier.
struct ShipPartsChestBundlesConfig {
  static constexpr const char* kConfig = "ShipPartsChestBundlesConfig";
  std::vector<ShipPartsChestPackageData> Packages;
  void Tell(Fields& f) { f("Packages", Packages); }

  const ShipPartsChestPackageData& GetPackage(std::int32_t id) const {
    return RowOf(Packages, &ShipPartsChestPackageData::ConsumableId, id, kConfig);
  }
};

}  // namespace varnholt
