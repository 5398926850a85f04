/*
 * Ties a purchase to the energy and the sprite of its bundle, for lookup by the purchase's id.
 */
#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"
#include "game/balance/RowOf.h"

namespace varnholt {

struct EnergyBundleMapping {
  std::int32_t Id = 0;  // of the purchase
  double EnergyAmount = 0;
  std::string BundleSprite;
  void Tell(Fields& f) {
    f("Id", Id);
    f("EnergyAmount", EnergyAmount);
    f("BundleSprite", BundleSprite);
  }
};

// Energy that is sold for money.
struct EnergyIapBundleConfig {
  static constexpr const char* kConfig = "EnergyIapBundleConfig";
  std::vector<EnergyBundleMapping> Bundles;
  void Tell(Fields& f) { f("Bundles", Bundles); }

  // Returns the row itself, not a copy, so the reference holds only while this config lives and
  // Bundles stays unchanged.
  const EnergyBundleMapping& GetBundle(std::int32_t iapId) const {
    return RowOf(Bundles, &EnergyBundleMapping::Id, iapId, kConfig);
  }
};

}  // namespace varnholt
