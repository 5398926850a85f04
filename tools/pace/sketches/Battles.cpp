#include "tools/pace/sketches/Battles.h"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>

#include "base/collections/BinarySearchForClosest.h"
#include "game/balance/AdventureBattleRewardsEntity.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/captains/CaptainsPool.h"
#include "game/chests/ShipPartsChestModel.h"
#include "game/economy/CaptainCashPersistence.h"
#include "game/economy/CashPersistence.h"
#include "game/economy/EnergyPersistence.h"
#include "game/fleet/ShipModelPool.h"
#include "game/shipyard/ShipBlueprintPersistence.h"

namespace varnholt::pace::sketches {
namespace {

constexpr double kEdge = 1.08, kAdventureEdge = 1.15;  // how much stronger than the enemies one must be
constexpr double kExperience = 0.1;                    // of the strength that was sunk
constexpr std::int32_t kAdventuresAfter = 15, kFreeCaptain = 1;

}  // namespace

Battles::Battles(World& world, Diary& diary) : _world(world), _diary(diary) {
  const auto& tables = world.Get<ImportEntityProvider>();
  _levels = tables.GetEntity<SagaBattleLevelsEntity>().Params;
  _adventures = tables.GetEntity<AdventureBattlesEntity>().Params;
  _rewards = tables.GetEntity<SagaBattleRewardsEntity>().Params;
  _adventureRewards = tables.GetEntity<AdventureBattleRewardsEntity>().Params;
  _ships = tables.GetEntity<ShipLevelsEntity>().Params;
  std::ranges::sort(_ships, {}, &ShipLevelsEntity::Param::battlePower);
  for (const Level& level : _levels) _enemies.push_back(EnemiesOf(level));
}

// Each enemy is the ship that comes nearest to its share; what it has more or less, the next ones follow. At
// most three are of one type.
double Battles::EnemiesOf(const Level& level) const {
  const double weights[] = {level.Slot1Weight, level.Slot2Weight, level.Slot3Weight, level.Slot4Weight,
                            level.Slot5Weight};
  std::map<std::int32_t, int> types;
  double sum = 0, missing = 0;
  for (const double weight : weights) {
    std::vector<ShipLevelsEntity::Param> rows = _ships;
    for (const auto& [type, count] : types)
      if (count > 2) std::erase_if(rows, [type = type](const auto& row) { return row.shipId == type; });
    const double share = (level.TargetBattlePower / 5 + missing / 5) * weight;
    const auto& enemy = BinarySearchForClosest(rows, share, &ShipLevelsEntity::Param::battlePower);
    missing += enemy.battlePower - share;
    sum += enemy.battlePower;
    ++types[enemy.shipId];
  }
  return sum;
}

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

double Battles::Fight(double now) {
  auto& energy = _world.Get<EnergyPersistence>();
  if (!energy.CanBuy(kEnergy)) return 0;
  const auto next = static_cast<std::size_t>(_won);
  if (next < _levels.size() && Strength(_levels[next].PlayerShipAmount) >= kEdge * _enemies[next]) {
    energy.Deduct(kEnergy);
    ++_won;
    _diary.New(Diary::Saga, fmt::format("saga level {}", _won));
    if (_won == 1) _diary.New(Diary::Feature, "missions");
    if (_won == kAdventuresAfter) {
      _diary.New(Diary::Feature, "adventures");
      _world.Get<CaptainsPool>().GetCaptain(kFreeCaptain).AddCards(1);
    }
    Win(_rewards, _won, _enemies[next]);
    return kSeconds;
  }
  if (_won < kAdventuresAfter || !FightAdventure(now)) return 0;
  energy.Deduct(kEnergy);
  return kSeconds;
}

bool Battles::FightAdventure(double now) {
  const auto day = static_cast<std::int32_t>((now + 9 * 3600) / 86400);
  if (std::exchange(_day, day) != day) _adventure = 0;
  if (_adventure == static_cast<std::int32_t>(_adventures.size())) return false;
  const auto& level = _adventures[static_cast<std::size_t>(_adventure)];
  const double enemies = level.BaseTargetBattlePower * std::pow(1.2, std::min(_evolutions, 15)) *
                         std::pow(1.12, std::clamp(_evolutions - 15, 0, 35));
  if (Strength(5) < kAdventureEdge * enemies) return false;
  Win(_adventureRewards, ++_adventure, enemies);
  if (_adventure == static_cast<std::int32_t>(_adventures.size())) ++_evolutions;
  return true;
}

void Battles::Win(const std::vector<BattleRewardRow>& rewards, std::int32_t level, double enemies) {
  ++_fought;
  for (CaptainModel* captain : _world.Get<CaptainsPool>().HiredCaptainModels().Items())
    captain->GainExperience(std::floor(enemies * kExperience));
  for (const BattleRewardRow& reward : rewards) {
    if (reward.BattleLevel != level) continue;
    if (reward.ItemId == RewardType::SoftCurrency) _world.Get<CashPersistence>().Add(reward.Amount);
    if (reward.ItemId == RewardType::CaptainCash) _world.Get<CaptainCashPersistence>().Add(reward.Amount);
    if (reward.ItemId == RewardType::ShipPartsChestsConsumable)
      _world.Get<ShipPartsChestModel>().GiveChest(reward.SubType);
    if (reward.ItemId == RewardType::BlueprintsConsumable)
      _world.Get<ShipBlueprintPersistence>().AddBlueprint(reward.SubType);
  }
}

}  // namespace varnholt::pace::sketches
