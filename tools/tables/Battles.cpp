#include "tools/tables/Battles.h"

#include <algorithm>
#include <cmath>

#include "tools/tables/Numbers.h"

namespace varnholt::tables {
namespace {

// How far into the types a saga level lies, in types: blueprints fall at the whole numbers.
double Progress(int level) { return 3 + (level - 3) / 7.0; }
double FleetPower(int ships, double progress) { return 2.5 * ships * 20 * std::pow(1.98, progress - 3); }

}  // namespace

Battles::Weights Battles::EnemyWeights(int level) {
  if (level % 25 == 0) return {.5, .6, .8, 1.1, 2.};
  if (IsBoss(level)) return {.7, .8, .9, 1., 1.6};
  return {.8, .9, 1., 1.1, 1.2};
}

double Battles::TargetPower(int level) {
  const double gentleStart = std::min(1.0, 0.3 + 0.1 * level);
  return Nice(FleetPower(PlayerShips(level), Progress(level)) * gentleStart * (IsBoss(level) ? 1.1 : 1.0));
}

double Battles::Gold(int level) { return Nice(150 * std::pow(4.6, Progress(level) - 2), 2); }

std::vector<Reward> Battles::FirstWin(int level) {
  std::vector<Reward> rewards{{kSoftCurrency, 0, Gold(level)}};
  if (const int type = BlueprintAt(level)) {
    rewards.push_back({kBlueprint, type, 1});  // before its chest, which can then hold its parts
    rewards.push_back({kChest, 3103, 1});
  } else if (IsBoss(level)) {
    rewards.push_back({kChest, 3102, 1});
  } else if (level % 2) {
    rewards.push_back({kChest, 3101, 1});
  } else {
    rewards.push_back({kCaptainCash, 0, 50});
  }
  return rewards;
}

std::vector<Reward> Battles::Replay(int level) {
  std::vector<Reward> rewards{{kSoftCurrency, 0, Nice(Gold(level) / 10, 2)}};
  if (IsBoss(level)) rewards.push_back({kCaptainCash, 0, 5});
  return rewards;
}

double Battles::AdventurePower(int level) {
  return Nice(FleetPower(5, Progress(16)) * kAdventure[level - 1]);
}

std::vector<Reward> Battles::AdventureWin(int level) {
  std::vector<Reward> rewards{{kCaptainCash, 0, 10. + 2 * level}};
  if (level == 5) rewards.push_back({kChest, 3101, 1});
  if (level == 10) rewards.push_back({kChest, 3102, 1});
  return rewards;
}

}  // namespace varnholt::tables
