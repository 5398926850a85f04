#pragma once
#include <array>
#include <vector>

#include "tools/tables/Ships.h"

namespace varnholt::tables {

struct Reward {
  int item, subType;
  double amount;
};

// The hundred levels of the saga and the ten of the daily adventure.
class Battles {
 public:
  static constexpr int kSagaLevels = 100;
  static constexpr int kSoftCurrency = 1, kCaptainCash = 80, kChest = 100, kBlueprint = 200;
  using Weights = std::array<double, 5>;

  // Blueprints pace the saga: type 3 at level 3, then one every seven levels.
  static int BlueprintAt(int level) {
    return level >= 3 && (level - 3) % 7 == 0 && TypeAt(level) <= 16 ? TypeAt(level) : 0;
  }
  static int PlayerShips(int level) { return level < 4 ? 3 : level < 11 ? 4 : 5; }
  static bool IsBoss(int level) { return level % 5 == 0; }
  static Weights EnemyWeights(int level);
  static double TargetPower(int level);
  static std::vector<Reward> FirstWin(int level);
  static std::vector<Reward> Replay(int level);

  // The adventure asks for these shares of the fleet a player has at saga level 16's type.
  static constexpr std::array kAdventure{.25, .32, .40, .48, .56, .64, .72, .82, .92, 1.10};
  static double AdventurePower(int level);
  static std::vector<Reward> AdventureWin(int level);

 private:
  static int TypeAt(int level) { return 3 + (level - 3) / 7; }
  static double Gold(int level);
};

}  // namespace varnholt::tables
