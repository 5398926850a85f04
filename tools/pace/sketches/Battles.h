#pragma once
#include "game/balance/AdventureBattlesEntity.h"
#include "game/balance/SagaBattleLevelsEntity.h"
#include "game/balance/SagaBattleRewardsEntity.h"
#include "game/balance/ShipLevelsEntity.h"
#include "tools/pace/Diary.h"
#include "tools/pace/World.h"

namespace varnholt::pace::sketches {

// Battles have no rules yet: whoever is clearly stronger than the enemies wins. What winning pays and how
// strong they are stands in the tables.
class Battles {
 public:
  static constexpr std::int32_t kUnlockedAtDocks = 4;
  static constexpr double kSeconds = 45, kEnergy = 5;
  Battles(World& world, Diary& diary);

  double Fight(double now);                        // the seconds it takes; 0 when there is none to be won
  std::int32_t Won() const { return _won; }        // saga levels
  std::int32_t Fought() const { return _fought; }  // also adventures

 private:
  using Level = SagaBattleLevelsEntity::Param;
  double EnemiesOf(const Level& level) const;
  double Strength(std::int32_t ships) const;  // of the player's best ones
  bool FightAdventure(double now);
  void Win(const std::vector<BattleRewardRow>& rewards, std::int32_t level, double enemies);

  World& _world;
  Diary& _diary;
  std::vector<Level> _levels;
  std::vector<AdventureBattlesEntity::Param> _adventures;
  std::vector<BattleRewardRow> _rewards, _adventureRewards;
  std::vector<ShipLevelsEntity::Param> _ships;  // by strength
  std::vector<double> _enemies;                 // of each saga level
  std::int32_t _won = 0, _fought = 0, _adventure = 0, _evolutions = 0, _day = -1;
};

}  // namespace varnholt::pace::sketches
