#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"
#include "game/balance/RowOf.h"

namespace varnholt {

// What the fleet earns in some hours without the player, all at once.
struct InstantCashPackageData {
  std::int32_t ConsumableId = 0;
  std::int64_t Seconds = 0;
  double SuperCashCost = 0;  // without a price it is only won
  std::string Sprite;
  void Tell(Fields& f) {
    f("ConsumableId", ConsumableId);
    f("Seconds", Seconds);
    f("SuperCashCost", SuperCashCost);
    f("Sprite", Sprite);
  }
};

// All that is sold and won of it, and what counts while no ship sails alone yet.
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
