#include "game/economy/boosts/BoostIntervalHelper.h"

namespace varnholt {

std::vector<DateTimeInterval> BoostIntervalHelper::GetIdleCashBoostIntervals(
    const std::vector<TimedBoost>& boosts, const DateTimeInterval& totalIdleCashInterval) {
  std::vector<DateTime> cuts{totalIdleCashInterval.FromTimestamp, totalIdleCashInterval.ToTimestamp};
  for (const TimedBoost& boost : boosts)
    for (const DateTime edge : {boost.BoostTimeInterval.FromTimestamp, boost.BoostTimeInterval.ToTimestamp})
      if (totalIdleCashInterval.Contains(edge)) cuts.push_back(edge);
  std::ranges::sort(cuts);
  std::vector<DateTimeInterval> pieces;
  for (std::size_t i = 1; i < cuts.size(); ++i) pieces.emplace_back(cuts[i - 1], cuts[i]);
  return pieces;
}

std::map<DateTimeInterval, double> BoostIntervalHelper::CreateIntervalBoostFactorDict(
    const std::vector<DateTimeInterval>& intervals, const std::vector<TimedBoost>& boosts) {
  std::map<DateTimeInterval, double> factors;
  for (const DateTimeInterval& piece : intervals) {
    std::vector<TimedBoost> inForce;
    for (const TimedBoost& boost : boosts)
      if (piece.Overlaps(boost.BoostTimeInterval)) inForce.push_back(boost);
    factors[piece] = TotalFactor(inForce);
  }
  return factors;
}

}  // namespace varnholt
