// Plays the real rules and tells what comes when: pace [DAYS [SEED]] for three kinds of players, pace --hour
// [SEED] for the first hour of somebody who can't stop.
#include <chrono>
#include <exception>
#include <fmt/format.h>
#include <string_view>

#include "tools/pace/Player.h"

namespace varnholt::pace {
namespace {

struct Habit {
  const char* name;
  std::vector<double> hours;  // after nine in the morning
  double minutes;
  bool buysPacks = false;  // the smallest one, once a month
};

void Play(const Habit& habit, int days, std::uint32_t seed) {
  const auto start = std::chrono::steady_clock::now();
  World world(seed);
  Diary diary;
  Player player(world, diary);
  for (int day = 0; day < days; ++day) {
    if (habit.buysPacks && day % 30 == 1) player.BuyPack();
    for (const double hour : habit.hours) {
      const double from = day * 86400 + hour * 3600;
      player.Play(from, from + habit.minutes * 60);
    }
    player.EndDay();
  }
  for (const std::string& error : world.Errors()) fmt::print(stderr, "{}\n", error);
  const std::chrono::duration<double> took = std::chrono::steady_clock::now() - start;
  fmt::print("{} player: {} × {} minutes a day ({:.2f} s to play a day)\n", habit.name, habit.hours.size(),
             habit.minutes, took.count() / days);
  diary.PrintMilestones();
  days > 1 ? diary.PrintDays() : diary.PrintFirstHour();
}

}  // namespace
}  // namespace varnholt::pace

int main(int count, char** arguments) {
  using namespace varnholt::pace;
  std::vector<std::string_view> words(arguments + 1, arguments + count);
  const bool hour = std::erase(words, "--hour") > 0;
  if (hour) words.insert(words.begin(), "1");
  const int days = words.empty() ? 30 : std::atoi(words[0].data());
  const int seed = words.size() < 2 ? 1 : std::atoi(words[1].data());
  if (days <= 0 || seed <= 0 || words.size() > 2) {
    fmt::print(stderr, "Usage: pace [DAYS [SEED]] or pace --hour [SEED]\n");
    return 2;
  }
  const std::vector<Habit> habits =
      hour ? std::vector{Habit{"New", {0}, 60}}
           : std::vector{Habit{"Active", {0, 4.5, 9.5, 13}, 15}, Habit{"Casual", {0, 5, 12}, 3},
                         Habit{"Paying casual", {0, 5, 12}, 3, true}};
  try {
    for (const Habit& habit : habits) Play(habit, days, static_cast<std::uint32_t>(seed));
  } catch (const std::exception& error) {
    fmt::print(stderr, "{}\n", error.what());
    return 1;
  }
}
