#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"
#include "game/balance/RowOf.h"

namespace varnholt {

// A boost of the fleet's income.
struct BoostsPackageData {
  std::int32_t BoostId = 0;
  std::int32_t Multiplier = 0;
  std::int64_t Seconds = 0;
  std::int32_t SuperCashCost = 0;  // without a price it is only won
  std::string Sprite;
  void Tell(Fields& f) {
    f("BoostId", BoostId);
    f("Multiplier", Multiplier);
    f("Seconds", Seconds);
    f("SuperCashCost", SuperCashCost);
    f("Sprite", Sprite);
  }
};

// The boosts that are sold and won.
struct BoostsBundlesConfig {
  static constexpr const char* kConfig = "BoostsBundlesConfig";
  std::vector<BoostsPackageData> BoostsPackages;
  void Tell(Fields& f) { f("BoostsPackages", BoostsPackages); }

  const BoostsPackageData& GetPackage(std::int32_t boostId) const {
    return RowOf(BoostsPackages, &BoostsPackageData::BoostId, boostId, kConfig);
  }
};

}  // namespace varnholt
