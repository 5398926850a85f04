/*
 * Offers the three saved values of the video gifts as reactive properties, so that the model and
 * the panels hear of changes.
 */
#pragma once
#include "base/reactive/ReactiveExtensions.h"
#include "base/time/WallClock.h"
#include "game/videos/consecutiveads/ConsecutiveAdSavegame.h"

namespace varnholt {

// How many videos and gifts this day has had.
class ConsecutiveAdPersistence {
 public:
  ConsecutiveAdPersistence(IDisposer& life, ConsecutiveAdSavegame& savegame, const WallClock& clock)
      : _unclaimed(Remembered(life, savegame.UnclaimedAdsWatched)),
        _claimed(Remembered(life, savegame.RewardCountClaimedInTimeFrame)),
        _lastReset(clock.RememberedDay(life, savegame.LastRewardCountReset)) {}

  // The reference is const, yet the model calls Set on it: const here doesn't mean read-only.
  const ReactiveProperty<std::int32_t>& UnclaimedRewardedAds() const { return _unclaimed; }
  const ReactiveProperty<std::int32_t>& RewardCountClaimedInTimeFrame() const { return _claimed; }
  const ReactiveProperty<DateTime>& LastRewardCountReset() const { return _lastReset; }  // the player's date

 private:
  // The daily reset clears _claimed but leaves _unclaimed as it is.
  ReactiveProperty<std::int32_t> _unclaimed, _claimed;
  ReactiveProperty<DateTime> _lastReset;
};

}  // namespace varnholt
