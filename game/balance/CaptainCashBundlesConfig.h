/*
 * Lists the packages of captain's coins with their prices and finds one by its ConsumableId.
 * ImportEntityProvider::GetConfig fills it from CaptainCashBundlesConfig.json.
 */
#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"
#include "game/balance/RowOf.h"

namespace varnholt {

struct CaptainCashPackageData {
  std::string Name;  // as the reports know it
  std::int32_t ConsumableId = 0;
  std::int32_t CaptainCashAmount = 0;
  double SuperCashCost = 0;
  std::string Sprite;
  void Tell(Fields& f) {
    f("Name", Name);
    f("ConsumableId", ConsumableId);
    f("CaptainCashAmount", CaptainCashAmount);
    f("SuperCashCost", SuperCashCost);
    f("Sprite", Sprite);
  }
};

// Captain's coins that are sold for gems.
struct CaptainCashBundlesConfig {
  static constexpr const char* kConfig = "CaptainCashBundlesConfig";
  std::vector<CaptainCashPackageData> Packages;
  void Tell(Fields& f) { f("Packages", Packages); }

  // Searches by ConsumableId, not by position. The reference points into this config, which
  // GetConfig returns by value, so keep the config in a variable while the row is used.
  const CaptainCashPackageData& GetPackage(std::int32_t id) const {
    return RowOf(Packages, &CaptainCashPackageData::ConsumableId, id, kConfig);
  }
};

}  // namespace varnholt
