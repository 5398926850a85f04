#pragma once
#include <memory>

#include "game/economy/boosts/AdBoostPersistence.h"
#include "game/economy/boosts/BoostPersistence.h"
#include "game/economy/boosts/TimedBoostModel.h"

namespace varnholt {

// All boosts, and the one number that everything ships bring home is multiplied with.
class BoostPool {
 public:
  BoostPool(IDisposer& life, const BoostPersistence& timedBoosts, const AdBoostPersistence& video,
            Scheduler& time, const IDispatcher& dispatcher);

  const IReadOnlyReactiveProperty<double>& BoostFactor() const { return _factor; }
  // In seconds, of the boost that ends first; 0 while there is none.
  const IReadOnlyReactiveProperty<std::int64_t>& SmallestTimeRemaining() const { return _smallestTime; }
  // Also those that are over or have not begun.
  std::vector<TimedBoost> GetAllBoosts() const;

  // One of another kind: it counts as long as its time lasts. DateTimeInterval::kNever ends never.
  void Add(const IReadOnlyReactiveProperty<TimedBoost>& boost);

 private:
  void Combine();

  IDisposer& _life;
  Scheduler& _time;
  const IDispatcher& _dispatcher;
  std::vector<std::unique_ptr<TimedBoostModel>> _boosts;
  ReactiveProperty<double> _factor{1};
  ReactiveProperty<std::int64_t> _smallestTime;
  CustomLifecycle _soonest;
};

}  // namespace varnholt
