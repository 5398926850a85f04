#include "tools/pace/Diary.h"

#include <algorithm>
#include <fmt/format.h>

namespace varnholt::pace {
namespace {

constexpr double kDay = 86400, kHour = 3600;

}  // namespace

void Diary::New(Kind kind, const std::string& what) {
  if (_known.insert(what).second) _entries.push_back({_now, _played, kind, what});
}

void Diary::Busy(double seconds) { _busy.emplace_back(_played, _played + seconds); }

double Diary::PlayedUntil(const std::string& what) const {
  const auto entry = std::ranges::find(_entries, what, &Entry::what);
  return entry == _entries.end() ? -1 : entry->played;
}

double Diary::LongestPause(double until) const {
  double longest = 0, last = 0;
  for (const auto& [from, to] : _busy) {
    if (last >= until) break;
    longest = std::max(longest, std::min(from, until) - last);
    last = std::max(last, to);
  }
  return std::max(longest, until - last);
}

double Diary::LongestWait(double from, double to, double Entry::*time) const {
  double longest = 0, last = from;
  for (const Entry& entry : _entries) {
    if (entry.kind == Saga || entry.*time <= from || entry.*time >= to) continue;
    longest = std::max(longest, entry.*time - last);
    last = entry.*time;
  }
  return std::max(longest, to - last);
}

std::string Diary::When(const std::string& what) const {
  const auto entry = std::ranges::find(_entries, what, &Entry::what);
  if (entry == _entries.end()) return "-";
  return entry->played < kHour ? fmt::format("{:.1f} min", entry->played / 60)
                               : fmt::format("day {:.1f}", entry->at / kDay + 1);
}

void Diary::PrintMilestones() const {
  const auto days = static_cast<double>(_days.size());
  fmt::print(
      "  first upgrade {:.0f} s, dock 2 {}, automation {}, longest pause in the first ten minutes {:.0f} s\n",
      PlayedUntil("first upgrade"), When("dock 2"), When("ship 1 level 20"), LongestPause(600));
  fmt::print("  longest time without something new: first hour of play {:.1f} min",
             LongestWait(0, kHour, &Entry::played) / 60);
  if (days > 7)
    fmt::print(", from the second week on {:.1f} days",
               LongestWait(7 * kDay, days * kDay, &Entry::at) / kDay);
  fmt::print("\n");
  for (const char* thing : {"dock", "type"}) {
    fmt::print("  {}s ", thing);
    for (int i = 2; i <= 16; ++i)
      fmt::print(" {} {}{}", i, When(fmt::format("{} {}", thing, i)), i < 16 ? "," : "\n");
  }
  fmt::print("  day   income/s  docks  saga  type\n");
  for (const std::size_t day : {1, 2, 3, 5, 7, 10, 14, 21, 30, 45, 60, 75, 90}) {
    if (day > _days.size()) break;
    const Day& d = _days[day - 1];
    fmt::print("  {:3}  {:9.2e}  {:5}  {:4}  {:4}\n", day, d.income, d.docks, d.saga, d.topType);
  }
}

void Diary::PrintFirstHour() const {
  for (const Entry& entry : _entries)
    if (entry.played < kHour) fmt::print("  {:5.1f}  {}\n", entry.played / 60, entry.what);
}

}  // namespace varnholt::pace
