#pragma once
#include <cstdint>
#include <set>
#include <string>
#include <vector>

namespace varnholt::pace {

// What happened to a player, and when: by the clock and in time played.
class Diary {
 public:
  enum Kind { Dock, Type, Feature, ShipLevel, Saga };
  struct Day {
    double income = 0;  // a second
    std::int32_t docks = 0, saga = 0, topType = 0;
  };

  void SetTime(double now, double played) {
    _now = now;
    _played = played;
  }
  double Played() const { return _played; }
  void New(Kind kind, const std::string& what);  // counts the first time
  // Something to do, or to choose from, that kept the player busy for so long.
  void Busy(double seconds = 0);
  void EndDay(const Day& day) { _days.push_back(day); }

  double PlayedUntil(const std::string& what) const;  // seconds; never: -1
  double LongestPause(double until) const;            // with nothing to do, from the start to that time
  void PrintMilestones() const;
  void PrintFirstHour() const;

 private:
  struct Entry {
    double at, played;
    Kind kind;
    std::string what;
  };
  std::string When(const std::string& what) const;
  // Longest time without anything new, between two times played or two days.
  double LongestWait(double from, double to, double Entry::*time) const;

  double _now = 0, _played = 0;
  std::vector<Entry> _entries;
  std::set<std::string> _known;
  std::vector<std::pair<double, double>> _busy;  // from, to
  std::vector<Day> _days;
};

}  // namespace varnholt::pace
