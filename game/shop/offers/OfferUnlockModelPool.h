#pragma once
#include <map>

#include "game/balance/IapDataConfig.h"
#include "game/economy/StatisticsPersistence.h"
#include "game/economy/purchases/IapPersistence.h"
#include "game/fleet/captains/CaptainsPool.h"
#include "game/fleet/docks/DocksPoolPersistence.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Nobody is offered anything before knowing what it is good for.
class OfferUnlockModelPool {
 public:
  struct Surroundings {
    const DocksPoolPersistence& Docks;
    const StatisticsPersistence& Statistics;
    const TutorialPersistence& Tutorial;
    const CaptainsPool& Captains;
    const IapDataConfig& Products;
    IapPersistence& Purchases;
  };
  OfferUnlockModelPool(IDisposer& life, const Surroundings& around);

  const IReadOnlyReactiveProperty<bool>& IsUnlocked(IapType offer) const;  // throws for what is no offer

 private:
  std::map<IapType, IReadOnlyReactiveProperty<bool>> _isUnlocked;
};

}  // namespace varnholt
