#pragma once
#include "game/economy/boosts/AdBoostPersistence.h"
#include "game/economy/boosts/TimedBoostModel.h"
#include "game/fleet/docks/DocksPoolPersistence.h"

namespace varnholt {

// Each video doubles for half an hour what the fleet earns, up to two hours in all.
class AdTimedBoostModel {
 public:
  static constexpr std::int32_t UnlockDockCount = 3;
  static constexpr std::int64_t BoostSeconds = 1800, TotalBoostTimePossible = 7200;
  static constexpr double BoostFactor = 2;

  AdTimedBoostModel(IDisposer& life, AdBoostPersistence& boost, const DocksPoolPersistence& ownDocks,
                    Scheduler& time, const IDispatcher& dispatcher)
      : _boost(boost),
        _running(life, boost.Boost(), time, dispatcher),
        _isUnlocked(ToProperty(
            ownDocks.DocksCount().Select([](std::int32_t count) { return count >= UnlockDockCount; }),
            life)) {}

  const IReadOnlyReactiveProperty<bool>& IsUnlocked() const { return _isUnlocked; }
  bool IsActive() const { return _running.IsActive(); }
  const IReadOnlyReactiveProperty<std::int64_t>& RemainingActiveTime() const {  // in seconds
    return _running.RemainingActiveTime();
  }
  static std::int64_t GainAfter(std::int64_t remaining) {  // of one more video, in seconds
    return std::min(BoostSeconds, TotalBoostTimePossible - remaining);
  }
  static bool IsFullWith(std::int64_t remaining) {  // a video would take longer than what it brings
    constexpr std::int64_t kWorthIt = 60;
    return GainAfter(remaining) < kWorthIt;
  }
  void AddBoostTime() {
    _boost.AddBoostTime(BoostSeconds, BoostFactor, TotalBoostTimePossible);
    _added.OnNext();
  }
  const Observable<Unit>& OnAdBoostTimeAdded() const { return _added; }

 private:
  AdBoostPersistence& _boost;
  const TimedBoostModel _running;
  IReadOnlyReactiveProperty<bool> _isUnlocked;
  Subject<Unit> _added;
};

}  // namespace varnholt
