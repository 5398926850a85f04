/*
 * Indexes the imported ship tables by type and level and answers questions about them. The
 * constructor refuses duplicates and also keeps all level rows sorted by battle power for the
 * enemy searches. Row is the strict lookup: what isn't there throws instead of giving a default.
 */
#include "game/fleet/ShipsData.h"

#include <algorithm>
#include <fmt/format.h>
#include <stdexcept>

#include "base/collections/BinarySearchForClosest.h"
#include "game/balance/ImportEntityProvider.h"

namespace varnholt {

ShipsData::ShipsData(const ImportEntityProvider& tables) {
  for (const auto& type : tables.GetEntity<ShipTypesEntity>().Params)
    if (!_types.emplace(type.shipType, type).second)
      throw std::invalid_argument(fmt::format("ShipTypes has type {} twice", type.shipType));
  for (const Level& level : tables.GetEntity<ShipLevelsEntity>().Params) {
    // Must come before the next line, where operator[] creates the entry. Each type is thus listed
    // once, in table order.
    if (!_levels.contains(level.shipId)) _typesAvailable.push_back(level.shipId);
    if (!_levels[level.shipId].emplace(level.level, level).second)
      throw std::invalid_argument(
          fmt::format("ShipLevels has type {}, level {} twice", level.shipId, level.level));
    _ascendingByBattlePower.push_back(level);
  }
  // Stable, so rows of equal battle power keep their table order.
  std::ranges::stable_sort(_ascendingByBattlePower, {}, &Level::battlePower);
}

const ShipsData::Level& ShipsData::Row(std::int32_t shipType, std::int32_t level, bool forEnemy) const {
  // For a player's ship, a row meant only for enemies counts as missing.
  if (const auto type = _levels.find(shipType); type != _levels.end())
    if (const auto row = type->second.find(level);
        row != type->second.end() && (forEnemy || !row->second.enemyOnly))
      return row->second;
  throw std::out_of_range(fmt::format("ShipType {}, Level {} not found", shipType, level));
}

double ShipsData::GetSailTimeDuration(std::int32_t shipType, std::int32_t level) const {
  // A trip of 60 seconds at speed 1.5 takes 40.
  return static_cast<double>(_types.at(shipType).sailTimeInSeconds) / GetSpeed(shipType, level);
}

std::vector<EnemyShip> ShipsData::GetShipsWithBattlePower(double battlePower,
                                                          std::int32_t excludedShipType) const {
  std::vector<EnemyShip> ships;
  for (const Level& row : _ascendingByBattlePower)
    if (row.battlePower == battlePower && row.shipId != excludedShipType &&
        _types.at(row.shipId).enabledForBattleGeneration)
      ships.push_back({row.shipId, row.level});
  return ships;
}

EnemyShip ShipsData::GetShipsWithClosesBattlePower(double battlePower, std::int32_t excludedShipType) const {
  std::vector<Level> rows = _ascendingByBattlePower;
  // Erasing from the copy keeps its order, which the binary search needs.
  std::erase_if(rows, [excludedShipType](const Level& row) { return row.shipId == excludedShipType; });
  const Level& closest = BinarySearchForClosest(rows, battlePower, &Level::battlePower);
  // closest points into the local rows, so its values are copied out before they go.
  return {closest.shipId, closest.level};
}

std::int32_t ShipsData::GetMaxLevel(std::int32_t shipType, bool forEnemy) const {
  std::int32_t highest = 0;
  // Relies on levels coming in ascending order, the last accepted one being the highest. With
  // levels 1 to 3 and 3 for enemies only, a player's ship gets 2. If no row is accepted, the
  // result is 0.
  for (const auto& [level, row] : _levels.at(shipType))
    if (forEnemy || !row.enemyOnly) highest = level;
  return highest;
}

std::vector<std::int32_t> ShipsData::GetMilestones(std::int32_t shipType) const {
  std::vector<std::int32_t> milestones;
  // Ascending too, as the searches in ShipLevelModel require.
  for (const auto& [level, row] : _levels.at(shipType))
    if (row.milestone) milestones.push_back(level);
  return milestones;
}

}  // namespace varnholt
