#pragma once
#include "base/reactive/Subject.h"
#include "game/balance/BoostsBundlesConfig.h"

namespace varnholt {

// Tells of each boost that the player has bought.
class BoostTriggers {
 public:
  void EmitBoostPurchasedEvent(const BoostsPackageData& package) { _purchased.OnNext(package); }
  const Observable<BoostsPackageData>& BoostPurchased() const { return _purchased; }

 private:
  Subject<BoostsPackageData> _purchased;
};

}  // namespace varnholt
