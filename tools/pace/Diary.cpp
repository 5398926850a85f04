#include "tools/pace/Diary.h"

#include <algorithm>
#include <fmt/format.h>
#include <utility>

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

std::pair<double, double> Diary::LongestWait(Kind last, double from, double to, double Entry::*time) const {
  std::pair longest{from, from};
  const auto wait = [&](double until) {
    if (until - from > longest.second - longest.first) longest = {from, until};
    from = until;
  };
  for (const Entry& entry : _entries)
    if (entry.kind <= last && entry.*time > from && entry.*time < to) wait(entry.*time);
  wait(to);
  return longest;
}

std::string Diary::When(const std::string& what) const {
  const auto entry = std::ranges::find(_entries, what, &Entry::what);
  if (entry == _entries.end()) return "-";
  return entry->played < kHour ? fmt::format("{:.1f} min", entry->played / 60)
                               : fmt::format("day {:.1f}", entry->at / kDay + 1);
}

void Diary::PrintMilestones() const {
  fmt::print(
      "  first upgrade {:.0f} s, dock 2 {}, automation {}, longest pause in the first ten minutes {:.0f} s\n",
      PlayedUntil("first upgrade"), When("dock 2"), When("ship 1 level 20"), LongestPause(600));
  fmt::print("  longest time without anything new:");
  const auto wait = [this](const char* when, Kind last, double from, double to, double Entry::*time,
                           double unit, const char* name) {
    const auto [begin, end] = LongestWait(last, from, to, time);
    fmt::print("{} {:.1f} {}s from {} {:.1f} on", when, (end - begin) / unit, name, name, begin / unit);
  };
  wait(" first hour", ShipLevel, 0, std::min(kHour, _played), &Entry::played, 60, "minute");
  const double days = kDay * static_cast<double>(_days.size()), month = 30 * kDay;
  if (days > kDay) wait(", first month", Saga, kDay, std::min(days, month), &Entry::at, kDay, "day");
  if (days > month) wait(", later", Saga, month, days, &Entry::at, kDay, "day");
  fmt::print("\n");
  for (const char* thing : {"dock", "type"}) {
    fmt::print("  {}s ", thing);
    for (int i = 2; i <= 16; ++i)
      fmt::print(" {} {}{}", i, When(fmt::format("{} {}", thing, i)), i < 16 ? "," : "\n");
  }
  PrintCaptains();
}

void Diary::PrintCaptains() const {
  std::set<std::string> names;
  for (const Entry& entry : _entries)
    if (entry.kind == Captain) names.insert(entry.what.substr(0, entry.what.find(' ')));
  fmt::print("  captains, with the day of each star\n");
  for (const std::string& name : names) {
    fmt::print("  {:8}", name);
    for (int star = 1; star <= 5; ++star) fmt::print(" {:>9}", When(fmt::format("{} {}*", name, star)));
    fmt::print("\n");
  }
}

void Diary::PrintDays() const {
  fmt::print("  day  income/s      gold   gems  energy  coins  parts  missions  docks  saga  type  new\n");
  double begin = 0;
  for (int number = 1; const Day& day : _days) {
    fmt::print("  {:3}  {:8.1e}  {:8.1e}  {:5}  {:6}  {:5}  {:5}  {:8}  {:5}  {:4}  {:4}  ", number++,
               day.income, day.gold, day.gems, day.energy, day.coins, day.parts, day.missions, day.docks,
               day.saga, day.topType);
    const char* comma = "";
    for (const Entry& entry : _entries)
      if (entry.kind < Saga && entry.at >= begin && entry.at < begin + kDay)
        fmt::print("{}{}", std::exchange(comma, ", "), entry.what);
    fmt::print("\n");
    begin += kDay;
  }
}

void Diary::PrintFirstHour() const {
  for (const Entry& entry : _entries)
    if (entry.played < kHour) fmt::print("  {:5.1f}  {}\n", entry.played / 60, entry.what);
}

}  // namespace varnholt::pace
