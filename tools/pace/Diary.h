#pragma once
#include <cstdint>
#include <set>
#include <string>
#include <vector>

namespace varnholt::pace {

// What happened to a player, and when: by the clock and in time played.
class Diary {
 public:
  enum Kind { Dock, Type, Feature, Treasure, Captain, Saga, Mission, ShipLevel };
  // What the player has when the day ends.
  struct Day {
    double income = 0;  // a second
    double gold = 0, gems = 0, energy = 0, coins = 0;
    std::int32_t parts = 0, docks = 0, saga = 0, topType = 0;
    std::int32_t missions = 0;  // done since the first day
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
  // Longest time in which nothing of these kinds was new, between two times played: from, to.
  std::pair<double, double> LongestWait(Kind last, double from, double to) const {
    return LongestWait(last, from, to, &Entry::played);
  }
  void PrintMilestones() const;
  void PrintDays() const;
  void PrintFirstHour() const;

 private:
  struct Entry {
    double at, played;
    Kind kind;
    std::string what;
  };
  std::string When(const std::string& what) const;
  void PrintCaptains() const;
  std::pair<double, double> LongestWait(Kind last, double from, double to, double Entry::*time) const;

  double _now = 0, _played = 0;
  std::vector<Entry> _entries;
  std::set<std::string> _known;
  std::vector<std::pair<double, double>> _busy;  // from, to
  std::vector<Day> _days;
};

}  // namespace varnholt::pace
