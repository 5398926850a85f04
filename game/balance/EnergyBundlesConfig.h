/*
 * Lists the energy packages with their prices and finds one by its ConsumableId. Energy that is
 * bought with money has its own config, EnergyIapBundleConfig.
 */
#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"
#include "game/balance/RowOf.h"

namespace varnholt {

struct EnergyPackageData {
  std::string Name;  // as the reports know it
  std::int32_t ConsumableId = 0;
  std::int32_t EnergyAmount = 0;
  double SuperCashCost = 0;
  std::string Sprite;
  void Tell(Fields& f) {
    f("Name", Name);
    f("ConsumableId", ConsumableId);
    f("EnergyAmount", EnergyAmount);
    f("SuperCashCost", SuperCashCost);
    f("Sprite", Sprite);
  }
};

// Energy that is sold for gems.
struct EnergyBundlesConfig {
  // GetConfig adds .json to this to find the file, so both names have to change together.
  static constexpr const char* kConfig = "EnergyBundlesConfig";
  std::vector<EnergyPackageData> Packages;
  void Tell(Fields& f) { f("Packages", Packages); }

  // Returns a reference into Packages; copy the row if it must outlive this config.
  const EnergyPackageData& GetPackage(std::int32_t id) const {
    return RowOf(Packages, &EnergyPackageData::ConsumableId, id, kConfig);
  }
};

}  // namespace varnholt
