#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"
#include "game/balance/RowOf.h"

namespace varnholt {

// Gold for some hours, as it is sold or won.
struct InstantCashPackageData {
  std::int32_t ConsumableId = 0;
  double SuperCashCost = 0;  // without a price it is only won
  std::string Sprite;
  void Tell(Fields& f) {
    f("ConsumableId", ConsumableId);
    f("SuperCashCost", SuperCashCost);
    f("Sprite", Sprite);
  }
};

// All of them, and what an hour is worth to a player whose ships don't sail alone yet.
struct InstantCashBundlesConfig {
  static constexpr const char* kConfig = "InstantCashBundlesConfig";
  std::vector<InstantCashPackageData> Packages;
  std::int32_t DefaultInstantCashProduction = 0;  // gold a second
  void Tell(Fields& f) {
    f("Packages", Packages);
    f("DefaultInstantCashProduction", DefaultInstantCashProduction);
  }

  const InstantCashPackageData& GetPackage(std::int32_t id) const {
    return RowOf(Packages, &InstantCashPackageData::ConsumableId, id, kConfig);
  }
};

}  // namespace varnholt
