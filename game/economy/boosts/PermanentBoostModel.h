#pragma once
#include "game/balance/IapDataConfig.h"
#include "game/economy/boosts/BoostPool.h"
#include "game/economy/purchases/IapPersistence.h"

namespace varnholt {

// Whoever has bought it earns double for ever.
class PermanentBoostModel {
 public:
  PermanentBoostModel(IDisposer& life, BoostPool& boosts, IapPersistence& purchases,
                      const IapDataConfig& products) {
    boosts.Add(ToProperty(
        purchases.GetIsPurchased(products.GetIapId(IapType::PermanentDoubleBoost)).Select([](bool bought) {
          return bought ? TimedBoost{{{}, DateTimeInterval::kNever}, 2} : TimedBoost{};
        }),
        life));
  }
};

}  // namespace varnholt
