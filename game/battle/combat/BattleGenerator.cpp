#include "game/battle/combat/BattleGenerator.h"

#include <algorithm>

#include "base/collections/EnumerableExtensions.h"

namespace varnholt {
namespace {

constexpr std::ptrdiff_t kMaxAmountOfSameShipType = 3;

// The type of which there are enough; 0 when there is none.
std::int32_t TypeToExclude(const std::vector<EnemyShip>& ships) {
  for (const EnemyShip& ship : ships)
    if (std::ranges::count(ships, ship.shipType, &EnemyShip::shipType) >= kMaxAmountOfSameShipType)
      return ship.shipType;
  return 0;
}

}  // namespace

std::vector<EnemyShip> BattleGenerator::GenerateEnemyShips(const BattleGenerationSettingDto& settings) const {
  const std::vector<double>& weights = settings.EnemySlotWeights;
  const auto slots = static_cast<double>(weights.size());
  std::vector<double> targets;
  for (const double weight : weights) targets.push_back(settings.TargetBattlePower / slots * weight);

  std::vector<EnemyShip> ships;
  for (std::size_t slot = 0; slot < weights.size(); ++slot) {
    EnemyShip ship = PickShip(targets[slot], TypeToExclude(ships));
    ship.isBoss = settings.IsBossByEnemySlotIndex.at(slot);
    // One that is stronger than she should be makes the next ones stronger, too.
    const double deviation = _shipTable.GetBattlePower(ship.shipType, ship.shipLevel, true) - targets[slot];
    for (std::size_t later = slot + 1; later < weights.size(); ++later)
      targets[later] += deviation / slots * weights[later];
    ships.push_back(ship);
  }
  return ships;
}

EnemyShip BattleGenerator::PickShip(double battlePower, std::int32_t excludedShipType) const {
  const std::vector<EnemyShip> equals = _shipTable.GetShipsWithBattlePower(battlePower, excludedShipType);
  return equals.empty() ? _shipTable.GetShipsWithClosesBattlePower(battlePower, excludedShipType)
                        : UnbalancedMedian(equals, &EnemyShip::shipLevel);
}

}  // namespace varnholt
