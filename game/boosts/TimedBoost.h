#pragma once
#include <algorithm>
#include <cstdint>
#include <span>

#include "game/boosts/DateTimeInterval.h"

namespace varnholt {

enum class BoostType : std::int32_t { Additive = 0, Multiplicative = 1 };

// For some time ships bring home more.
struct TimedBoost {
  DateTimeInterval BoostTimeInterval;
  double Factor = 0;
  BoostType Type = BoostType::Additive;

  std::int64_t SecondsLeft(DateTime now) const {  // whole ones
    return std::max<std::int64_t>(0, (BoostTimeInterval.ToTimestamp - now).Ticks) / TimeSpan::kPerSecond;
  }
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
