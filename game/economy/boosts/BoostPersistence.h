#pragma once
#include "base/logging/IMVPLogger.h"
#include "base/reactive/ReactiveCollection.h"
#include "base/reactive/ReactiveProperty.h"
#include "base/time/WallClock.h"
#include "game/economy/boosts/BoostPoolSavegame.h"
#include "game/economy/boosts/TimedBoost.h"

namespace varnholt {

// The boosts that were bought, won or begun by a treasure: one for each factor. One that is over stays, so
// that trips that ended while it lasted are still paid with it.
class BoostPersistence {
 public:
  using Boost = ReactiveProperty<TimedBoost>;
  BoostPersistence(IDisposer& life, BoostPoolSavegame& savegame, const WallClock& clock, IMVPLogger& log);

  const ReactiveCollection<Boost>& Boosts() const { return _boosts; }
  // A boost with the same factor begins anew, with its rest added.
  void AddBoostTime(std::int64_t seconds, double factor);

 private:
  static TimedBoost Read(const BoostSavegame& boost);

  BoostPoolSavegame& _savegame;
  const WallClock& _clock;
  ReactiveCollection<Boost> _boosts;  // as many as the savegame has, in its order
};

}  // namespace varnholt
