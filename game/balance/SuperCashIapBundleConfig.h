/*
 * Finds the gem bundle that belongs to a purchase, with its amount and picture, by searching the
 * configured list for the purchase's id.
 */
#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"
#include "game/balance/RowOf.h"

namespace varnholt {

struct SuperCashBundleMapping {
  std::int32_t Id = 0;  // of the purchase
  double SuperCashAmount = 0;
  std::string BundleSprite;
  void Tell(Fields& f) {
    f("Id", Id);
    f("SuperCashAmount", SuperCashAmount);
    f("BundleSprite", BundleSprite);
  }
};

// Gems that are sold for money.
struct SuperCashIapBundleConfig {
  static constexpr const char* kConfig = "SuperCashIapBundleConfig";
  std::vector<SuperCashBundleMapping> Bundles;
  void Tell(Fields& f) { f("Bundles", Bundles); }

  // An id without a bundle throws std::out_of_range naming kConfig. The reference points into
  // Bundles, so it must not be kept across a change to that list.
  const SuperCashBundleMapping& GetBundle(std::int32_t iapId) const {
    return RowOf(Bundles, &SuperCashBundleMapping::Id, iapId, kConfig);
  }
};

}  // namespace varnholt
