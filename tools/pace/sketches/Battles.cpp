/*
 * Decides battles by comparing ship strength and pays for the wins. The constructor turns the
 * balance tables into enemy strengths for the saga levels and adventures. Fight tries the next
 * saga level, then, once enough levels are won, an adventure, and last a replay of an earlier
 * level; Strength gives the player's side and Win pays experience and rewards. A battle that would
 * be lost isn't fought, so energy is deducted for wins alone.
 */
#include "tools/pace/sketches/Battles.h"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>

#include "base/collections/BinarySearchForClosest.h"
#include "game/balance/AdventureBattleEvolutionsEntity.h"
#include "game/balance/AdventureBattleRewardsEntity.h"
#include "game/balance/AdventureBattlesEntity.h"
#include "game/balance/BattleShipConfig.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/balance/SagaBattlesData.h"
#include "game/captains/CaptainsPool.h"
#include "game/economy/EnergyPersistence.h"
#include "game/fleet/ShipModelPool.h"
#include "game/gifts/IRewardProcessor.h"

namespace varnholt::pace::sketches {
namespace {

// Against enemies of 1000 a saga level takes a strength of 1080, an adventure 1150.
constexpr double kEdge = 1.08, kAdventureEdge = 1.15;  // how much stronger than the enemies one must be
constexpr double kExperience = 0.1;                    // of the strength that was sunk
constexpr std::int32_t kAdventuresAfter = 15, kFreeCaptain = 1;

}  // namespace

Battles::Battles(World& world, Diary& diary, Missions& missions)
    : _world(world), _diary(diary), _missions(missions), _saga(world.Get<SagaBattlesData>()) {
  const auto& tables = world.Get<ImportEntityProvider>();
  for (const auto& level : tables.GetEntity<AdventureBattlesEntity>().Params)
    _adventures.push_back(level.BaseTargetBattlePower);
  _adventureRewards = ByLevel(tables.GetEntity<AdventureBattleRewardsEntity>().Params);
  _scales = tables.GetEntity<AdventureBattleEvolutionsEntity>().Params;
  _ships = tables.GetEntity<ShipLevelsEntity>().Params;
  // EnemiesOf searches these rows by bisection, so they must be sorted before the loop below calls
  // it.
  std::ranges::sort(_ships, {}, &ShipLevelsEntity::Param::battlePower);
  for (std::int32_t level = 1; level <= _saga.GetMaxLevel(); ++level)
    _enemies.push_back(EnemiesOf(_saga.GetBattleGenerationSettings(level)));
}

// Each enemy is the ship that comes nearest to its share; what it has more or less, the next ones follow. At
// most three are of one type.
double Battles::EnemiesOf(const BattleGenerationSettingDto& level) const {
  std::map<std::int32_t, int> types;
  double sum = 0, missing = 0;
  for (const double weight : level.EnemySlotWeights) {
    // A fresh copy for each slot, because types that already stand there three times are taken
    // out; erasing keeps the order that the search needs.
    std::vector<ShipLevelsEntity::Param> rows = _ships;
    for (const auto& [type, count] : types)
      if (count > 2) std::erase_if(rows, [type = type](const auto& row) { return row.shipId == type; });
    // With a target of 500 and weights of 1 the first share is 100. If the nearest ship has 110,
    // the 10 above it make the next share 100 + 10 / 5 = 102; a weaker ship lowers it the same
    // way.
    const double share = (level.TargetBattlePower / 5 + missing / 5) * weight;
    const auto& enemy = BinarySearchForClosest(rows, share, &ShipLevelsEntity::Param::battlePower);
    missing += enemy.battlePower - share;
    sum += enemy.battlePower;
    ++types[enemy.shipId];
  }
  return sum;
}

// Ships in the inventory count too, and whoever owns fewer than the allowed number fights with
// what there is.
double Battles::Strength(std::int32_t ships) const {
  const auto& data = _world.Get<ShipsData>();
  std::vector<double> all;
  for (const auto& ship : _world.Get<ShipModelPool>().ShipModels())
    all.push_back(data.GetBattlePower(ship->ShipType(), ship->Level.Level().Value()));
  std::ranges::sort(all, std::greater());
  all.resize(std::min(all.size(), static_cast<std::size_t>(ships)));
  double sum = 0;
  for (const double strength : all) sum += strength;
  return sum;
}

double Battles::Fight() {
  constexpr double kSeconds = 45;
  const double cost = _world.Get<BattleShipConfig>().BattleEnergyCost;
  auto& energy = _world.Get<EnergyPersistence>();
  if (!energy.CanBuy(cost)) return 0;
  const auto next = static_cast<std::size_t>(_won);
  // Levels count from one and _enemies from zero, so the entry at _won is the next level. The size
  // check must come first: it keeps the index in range once the last level is won.
  if (next < _enemies.size() && Strength(_saga.GetMaxPlayerShipAmount(_won + 1)) >= kEdge * _enemies[next]) {
    _missions.SetSagaLevel(++_won);
    _diary.New(Diary::Saga, fmt::format("saga level {}", _won));
    if (_won == 1) _diary.New(Diary::Feature, "missions");
    if (_won == kAdventuresAfter) {
      _diary.New(Diary::Feature, "adventures");
      _world.Get<CaptainsPool>().GetCaptain(kFreeCaptain).AddCards(1);
    }
    Win(_saga.GetReward(_won), _enemies[next]);
  } else if (_won == 0) {
    return 0;
  } else if (_won < kAdventuresAfter || !FightAdventure()) {
    // From level 5 on this rounds down to a multiple of five: 13 replays 10, while 4 replays 4.
    const std::int32_t level = _won < 5 ? _won : _won / 5 * 5;  // bosses pay best
    _world.Get<StatisticsPersistence>().IncrementBattlesReplayed();
    Win(_saga.GetReplayReward(level), _enemies[static_cast<std::size_t>(level - 1)]);
  }
  energy.Deduct(cost);
  return kSeconds;
}

// The list starts over each day, but _harder and _evolutions stay, so the same adventures are
// stronger after each full round. Returning false makes Fight replay a saga level instead.
bool Battles::FightAdventure() {
  if (std::exchange(_day, _world.Today()) != _world.Today()) _adventure = 0;
  if (_adventure == static_cast<std::int32_t>(_adventures.size())) return false;
  const double enemies = _adventures[static_cast<std::size_t>(_adventure)] * _harder;
  if (Strength(5) < kAdventureEdge * enemies) return false;
  Win(_adventureRewards.at(++_adventure), enemies);
  if (_adventure == static_cast<std::int32_t>(_adventures.size())) {
    // The first row whose limit is above the rounds finished so far gives the factor; past the
    // last limit the strength stays as it is. Factors multiply: 1.2 twice makes 1.44.
    const auto scale = std::ranges::find_if(
        _scales, [this](const auto& row) { return _evolutions < row.ValidBeforeEvolutions; });
    if (scale != _scales.end()) _harder *= scale->DifficultyScale;
    ++_evolutions;
  }
  return true;
}

void Battles::Win(const std::vector<RewardItem>& rewards, double enemies) {
  _world.Get<StatisticsPersistence>().IncrementBattlesFought();
  // Each hired captain gets the full amount, not a share: enemies of 1234 give 123 to everyone.
  for (CaptainModel* captain : _world.Get<CaptainsPool>().HiredCaptainModels().Items())
    captain->GainExperience(std::floor(enemies * kExperience));
  for (const RewardItem& reward : rewards) _world.Get<IRewardProcessor>().ProcessReward(reward, true);
}

}  // namespace varnholt::pace::sketches
