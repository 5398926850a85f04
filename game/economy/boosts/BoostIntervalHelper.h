#pragma once
#include <map>
#include <vector>

#include "game/economy/boosts/TimedBoost.h"

namespace varnholt {

// Cuts an absence into pieces within which no boost begins or ends, so that each trip is paid with what was
// in force when it came home.
class BoostIntervalHelper {
 public:
  // Without gaps and in order of time. Where two boosts begin or end at one moment, it has a piece without
  // length.
  static std::vector<DateTimeInterval> GetIdleCashBoostIntervals(
      const std::vector<TimedBoost>& boosts, const DateTimeInterval& totalIdleCashInterval);
  static std::map<DateTimeInterval, double> CreateIntervalBoostFactorDict(
      const std::vector<DateTimeInterval>& intervals, const std::vector<TimedBoost>& boosts);
};

}  // namespace varnholt
