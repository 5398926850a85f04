#pragma once
#include "game/battle/BattleMode.h"
#include "tools/pace/Diary.h"
#include "tools/pace/Tactics.h"
#include "tools/pace/World.h"

namespace varnholt::pace {

// Fights the saga, then the adventure of the day, then somebody who was beaten before. At first ships stand
// and captains act at random; a level that was lost is fought with care. Where the button is red, as the
// fight would be lost, it is pressed only once the saga has stood still for one and a half days.
class Battles {
 public:
  static constexpr std::int32_t kUnlockedAtDocks = 4;
  Battles(World& world, Diary& diary);

  double Fight();            // the seconds it takes beside the fight itself; 0 when there is none
  std::int32_t Won() const;  // saga levels

 private:
  bool FightSaga(std::int32_t level);
  bool FightAdventure();
  void SetMode(BattleMode mode);
  // False when the button was red, and the player has not fought.
  bool FightOnce(bool withCare, bool alsoRed);
  std::vector<Sailor> Strongest() const;
  BattlePlan WithoutThinking(std::vector<Sailor> ships) const;
  void TakeFind();

  World& _world;
  Diary& _diary;
  std::int32_t _lostAt = 0;  // the saga level that needs care
  double _lastWon = 0;       // when the saga went on
};

}  // namespace varnholt::pace
