#pragma once
#include <algorithm>
#include <cstdint>
#include <span>

#include "game/economy/boosts/DateTimeInterval.h"

namespace varnholt {

enum class BoostType : std::int32_t { Additive = 0, Multiplicative = 1 };

// For some time ships bring home more.
struct TimedBoost {
  DateTimeInterval BoostTimeInterval;
  double Factor = 0;
  BoostType Type = BoostType::Additive;

  // On a clock that was set back it lasts no longer than it was won for.
  TimeSpan Left(DateTime now) const {
    return std::clamp(BoostTimeInterval.ToTimestamp - now, TimeSpan{}, BoostTimeInterval.Length());
  }
  std::int64_t SecondsLeft(DateTime now) const { return Left(now).Ticks / TimeSpan::kPerSecond; }
  bool operator==(const TimedBoost&) const = default;
};

// Of boosts that are all in force: additive ones add up and never lower what comes in without them;
// multiplicative ones scale the result.
inline double TotalFactor(std::span<const TimedBoost> boosts) {
  double sum = 0;
  for (const TimedBoost& boost : boosts)
    if (boost.Type == BoostType::Additive) sum += boost.Factor;
  double factor = std::max(1., sum);
  for (const TimedBoost& boost : boosts)
    if (boost.Type == BoostType::Multiplicative) factor *= boost.Factor;
  return factor;
}

}  // namespace varnholt
