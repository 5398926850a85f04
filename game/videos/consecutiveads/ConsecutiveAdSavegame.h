/*
 * Holds the saved counts of the video gifts and the day of their last reset.
 */
#pragma once
#include <cstdint>

#include "base/json/SerializableTimestamp.h"
#include "base/records/Fields.h"

namespace varnholt {

// The rewards for watching several videos a day.
struct ConsecutiveAdSavegame {
  SerializableTimestamp LastRewardCountReset;
  std::int32_t RewardCountClaimedInTimeFrame = 0;
  std::int32_t UnclaimedAdsWatched = 0;
  // Pairs each field with its name; a new field needs a line here too.
  void Tell(Fields& f) {
    f("LastRewardCountReset", LastRewardCountReset);
    f("RewardCountClaimedInTimeFrame", RewardCountClaimedInTimeFrame);
    f("UnclaimedAdsWatched", UnclaimedAdsWatched);
  }
};

}  // namespace varnholt
