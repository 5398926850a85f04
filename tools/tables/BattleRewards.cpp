#include "game/balance/AdventureBattleRewardsEntity.h"
#include "game/balance/BattleShipConfig.h"
#include "game/balance/RewardType.h"
#include "game/balance/SagaBattleRewardsEntity.h"
#include "game/balance/SagaBattleRewardsReplayEntity.h"
#include "tools/tables/Battles.h"
#include "tools/tables/Gifts.h"
#include "tools/tables/Numbers.h"
#include "tools/tables/Output.h"

namespace varnholt::tables {
namespace {

RewardItem GoldOf(double amount) { return {RewardType::SoftCurrency, 0, amount}; }

// Chests and coins take turns, so that every visit has some of both.
std::vector<RewardItem> FirstWin(int level) {
  const RewardItem gold = GoldOf(Battles::Gold(level));
  // A blueprint comes before its chest, which can then hold its parts.
  if (const int type = Battles::BlueprintAt(level))
    return {gold,
            {RewardType::BlueprintsConsumable, type, 1},
            Open(type <= 5 ? kFirstBlueprintsChest : kBlueprintChest)};
  if (Battles::IsBoss(level)) return {gold, Open(kBossChest)};
  return {gold, level % 2 ? Open(kBattleChest) : Coins(40)};
}

// Whoever can't win the next level fights an old one again for less, so that energy always has a use.
std::vector<RewardItem> Replay(int level) {
  return {GoldOf(Nice(Battles::Gold(level) / 5, 2)), Coins((Battles::IsBoss(level) ? 3 : 2) + level / 10)};
}

std::vector<RewardItem> AdventureWin(int level) {
  if (level == Battles::kAdventureLevels) return {Open(kBossChest)};
  return {level % 3 ? Coins(15) : Open(kBattleChest)};
}

std::vector<BattleRewardRow> Rows(int levels, std::vector<RewardItem> (*win)(int level)) {
  std::vector<BattleRewardRow> rows;
  for (int level = 1; level <= levels; ++level)
    for (const RewardItem& reward : win(level))
      rows.push_back({level, reward.RewardType, reward.SubType, reward.Amount});
  return rows;
}

}  // namespace

void WriteBattleRewards(const Output& output) {
  output.Table<SagaBattleRewardsEntity>(Rows(Battles::kSagaLevels, FirstWin));
  output.Table<SagaBattleRewardsReplayEntity>(Rows(Battles::kSagaLevels, Replay));
  output.Table<AdventureBattleRewardsEntity>(Rows(Battles::kAdventureLevels, AdventureWin));
  output.Config(
      BattleShipConfig{.BattleEnergyCost = 5, .TransitionFadeDuration = .4f, .TransitionMaxDelay = .3f});
}

}  // namespace varnholt::tables
