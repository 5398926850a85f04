#pragma once
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Scheduler.h"
#include "game/economy/boosts/AdBoostSavegame.h"
#include "game/economy/boosts/TimedBoost.h"

namespace varnholt {

// The boost that videos pay for. It multiplies all others.
class AdBoostPersistence {
 public:
  AdBoostPersistence(AdBoostSavegame& savegame, Scheduler& scheduler)
      : _savegame(savegame), _scheduler(scheduler), _boost(Read()) {}

  const IReadOnlyReactiveProperty<TimedBoost>& Boost() const { return _boost; }
  // Each video adds time, up to so much in all.
  void AddBoostTime(std::int64_t additionalSeconds, double factor, std::int64_t maxSeconds) {
    const DateTime now = _scheduler.UtcNow();
    _savegame = {now, std::min(maxSeconds, _boost.Value().SecondsLeft(now) + additionalSeconds),
                 std::max(1., factor)};
    _boost.Set(Read());
  }

 private:
  TimedBoost Read() {
    _savegame.BeginBy(_scheduler.UtcNow());
    return {DateTimeInterval::Of(_savegame.StartTimestamp.Time(), _savegame.ActiveTime), _savegame.Factor,
            BoostType::Multiplicative};
  }

  AdBoostSavegame& _savegame;
  Scheduler& _scheduler;
  ReactiveProperty<TimedBoost> _boost;
};

}  // namespace varnholt
