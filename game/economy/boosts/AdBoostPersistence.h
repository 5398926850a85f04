#pragma once
#include "base/reactive/ReactiveProperty.h"
#include "base/time/WallClock.h"
#include "game/economy/boosts/AdBoostSavegame.h"
#include "game/economy/boosts/TimedBoost.h"

namespace varnholt {

// The boost that videos pay for. It multiplies all others.
class AdBoostPersistence {
 public:
  AdBoostPersistence(IDisposer& life, AdBoostSavegame& savegame, const WallClock& clock)
      : _savegame(savegame), _clock(clock) {
    clock.KeepPast(life, [this](const ClockChange& change) {
      _savegame.StartTimestamp = change.Past(_savegame.StartTimestamp.Time());
      _boost.SetForced(Read());
    });
  }

  const IReadOnlyReactiveProperty<TimedBoost>& Boost() const { return _boost; }
  // Each video adds time, up to so much in all.
  void AddBoostTime(std::int64_t additionalSeconds, double factor, std::int64_t maxSeconds) {
    const DateTime now = _clock.UtcNow();
    _savegame = {now, std::min(maxSeconds, _boost.Value().SecondsLeft(now) + additionalSeconds),
                 std::max(1., factor)};
    _boost.Set(Read());
  }

 private:
  TimedBoost Read() const {
    return {DateTimeInterval::Of(_savegame.StartTimestamp.Time(), _savegame.ActiveTime), _savegame.Factor,
            BoostType::Multiplicative};
  }

  AdBoostSavegame& _savegame;
  const WallClock& _clock;
  ReactiveProperty<TimedBoost> _boost;
};

}  // namespace varnholt
