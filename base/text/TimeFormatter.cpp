#include "base/text/TimeFormatter.h"

#include <algorithm>
#include <fmt/format.h>
#include <stdexcept>

namespace varnholt {
namespace {

using TimeSuffix = TimeFormatter::TimeSuffix;

constexpr TimeSuffix kAll[] = {TimeSuffix::d, TimeSuffix::h, TimeSuffix::m, TimeSuffix::s};
constexpr std::int64_t kSeconds[] = {86'400, 3'600, 60, 1};  // in a unit
constexpr std::int64_t kRound[] = {0, 24, 60, 60};           // units until the next coarser one

std::int64_t Total(TimeSpan time, TimeSuffix unit) {
  return time.Ticks / TimeSpan::kPerSecond / kSeconds[static_cast<int>(unit)];
}
std::int64_t PartOf(TimeSpan time, TimeSuffix unit) {
  const std::int64_t round = kRound[static_cast<int>(unit)];
  return round == 0 ? Total(time, unit) : Total(time, unit) % round;
}

}  // namespace

std::string TimeFormatter::ConvertTimeToString(TimeSpan timeSpan, TimeSuffix maxSuffix, TimeSuffix minSuffix,
                                               int timeSuffixCount, bool roundLowestSuffix) {
  timeSpan = std::max(timeSpan, TimeSpan());  // what is over has no time left, however long ago it was
  const auto units = GetNeededSuffixesOrdered(timeSpan, timeSuffixCount, maxSuffix, minSuffix);
  if (units.empty()) throw std::logic_error("The duration is shorter than the finest unit allowed");
  std::string text;
  for (const TimeSuffix unit : units) {
    const bool last = unit == units.back();
    std::int64_t value = unit == maxSuffix ? Total(timeSpan, unit) : PartOf(timeSpan, unit);
    if (last && roundLowestSuffix && IsRoundingTime(timeSpan, unit)) ++value;
    fmt::format_to(std::back_inserter(text), "{}{}{}", value, GetLocalizedSuffix(unit), last ? "" : " ");
  }
  return text;
}

std::vector<TimeSuffix> TimeFormatter::GetNeededSuffixesOrdered(TimeSpan timeSpan, int maxSuffixCount,
                                                                TimeSuffix maxSuffix, TimeSuffix minSuffix) {
  std::vector<TimeSuffix> units;
  for (const TimeSuffix unit : kAll) {
    const bool any = PartOf(timeSpan, unit) >= 1 || (unit == maxSuffix && Total(timeSpan, unit) >= 1);
    if (any && maxSuffix <= unit && unit <= minSuffix && std::ssize(units) < maxSuffixCount)
      units.push_back(unit);
  }
  if (units.empty() && PartOf(timeSpan, s) == 0) units.push_back(s);
  return units;
}

bool TimeFormatter::IsRoundingTime(TimeSpan timeSpan, TimeSuffix roundingSuffix) {
  for (const TimeSuffix unit : kAll)
    if (unit > roundingSuffix && PartOf(timeSpan, unit) >= 1) return true;
  return false;
}

const char* TimeFormatter::GetLocalizedSuffix(TimeSuffix suffix) {
  switch (suffix) {
    case d:
      return "d";
    case h:
      return "h";
    case m:
      return "m";
    case s:
      return "s";
  }
  throw std::out_of_range("suffix");
}

}  // namespace varnholt
