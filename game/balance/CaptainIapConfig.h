/*
 * Ties a purchase to a captain and a number of stars, and looks them up by the purchase's id.
 */
#pragma once
#include <cstdint>

#include "base/records/Fields.h"
#include "game/balance/RowOf.h"

namespace varnholt {

struct CaptainBundleMapping {
  std::int32_t Id = 0;  // of the purchase
  std::int32_t CaptainId = 0;
  std::int32_t StarAmount = 0;
  void Tell(Fields& f) {
    f("Id", Id);
    f("CaptainId", CaptainId);
    f("StarAmount", StarAmount);
  }
};

// Captains who can be hired for money.
struct CaptainIapConfig {
  static constexpr const char* kConfig = "CaptainIapConfig";
  std::vector<CaptainBundleMapping> CaptainBundleMappings;
  void Tell(Fields& f) { f("CaptainBundleMappings", CaptainBundleMappings); }

  // Matches iapId against Id, not CaptainId, so several purchases can bring the same captain. The
  // result refers into this config and ends with it.
  const CaptainBundleMapping& GetBundle(std::int32_t iapId) const {
    return RowOf(CaptainBundleMappings, &CaptainBundleMapping::Id, iapId, kConfig);
  }
};

}  // namespace varnholt
