#pragma once
#include <array>

#include "tools/pace/Diary.h"
#include "tools/pace/World.h"
#include "tools/pace/sketches/Battles.h"

namespace varnholt::pace::sketches {

// What a player gets beside the trips and what nobody has built yet: piles of gold, the calendar, missions,
// energy that grows back, and boost cards.
class Gifts {
 public:
  Gifts(World& world, Diary& diary) : _world(world), _diary(diary) {}

  void BeginSession(double now, const Battles& battles);
  void GrowEnergy(double now);
  void FinishDailyMissions(std::int32_t count);
  // The seconds it takes; 0 when there is nothing to do.
  double PlayBoostCard(double now, double income);
  double CollectPile(double now);

 private:
  void TakeFromCalendar(double now);
  void FinishMissions(const Battles& battles);
  std::size_t Docks();
  void OpenChest(std::int32_t chest);

  World& _world;
  Diary& _diary;
  double _grown = 0;                          // when energy last did
  std::array<double, 2> _piles{};             // when each was last collected
  std::map<std::size_t, double> _boostCards;  // when each can be played again
  std::array<int, 4> _missions{};             // done of each line
  std::int32_t _day = -1, _gifts = 0;
};

}  // namespace varnholt::pace::sketches
