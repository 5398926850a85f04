#pragma once
#include "game/balance/AdventureBattleEvolutionsEntity.h"
#include "game/balance/SagaBattlesData.h"
#include "game/balance/ShipLevelsEntity.h"
#include "tools/pace/Diary.h"
#include "tools/pace/sketches/Missions.h"

namespace varnholt::pace::sketches {

// Battles have no rules yet: whoever is clearly stronger than the enemies wins. What winning pays and how
// strong they are stands in the tables.
class Battles {
 public:
  static constexpr std::int32_t kUnlockedAtDocks = 4;
  Battles(World& world, Diary& diary, Missions& missions);

  double Fight();                            // the seconds it takes; 0 when there is none to be won
  std::int32_t Won() const { return _won; }  // saga levels

 private:
  double EnemiesOf(const BattleGenerationSettingDto& level) const;
  double Strength(std::int32_t ships) const;  // of the player's best ones
  bool FightAdventure();
  void Win(const std::vector<RewardItem>& rewards, double enemies);

  World& _world;
  Diary& _diary;
  Missions& _missions;
  const SagaBattlesData& _saga;
  std::vector<ShipLevelsEntity::Param> _ships;  // by strength
  std::vector<double> _enemies;                 // of each saga level
  std::vector<double> _adventures;              // the enemies of each
  std::map<std::int32_t, std::vector<RewardItem>> _adventureRewards;
  std::vector<AdventureBattleEvolutionsEntity::Param> _scales;
  std::int32_t _won = 0, _adventure = 0, _evolutions = 0, _day = -1;
  double _harder = 1;  // after so many evolutions
};

}  // namespace varnholt::pace::sketches
