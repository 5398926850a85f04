#include "game/fleet/ShipsData.h"

#include <fmt/format.h>
#include <stdexcept>

#include "game/balance/ImportEntityProvider.h"

namespace varnholt {

ShipsData::ShipsData(const ImportEntityProvider& tables) {
  for (const auto& type : tables.GetEntity<ShipTypesEntity>().Params)
    if (!_types.emplace(type.shipType, type).second)
      throw std::invalid_argument(fmt::format("ShipTypes has type {} twice", type.shipType));
  for (const Level& level : tables.GetEntity<ShipLevelsEntity>().Params) {
    if (level.enemyOnly) continue;
    if (!_levels.contains(level.shipId)) _typesAvailable.push_back(level.shipId);
    if (!_levels[level.shipId].emplace(level.level, level).second)
      throw std::invalid_argument(
          fmt::format("ShipLevels has type {}, level {} twice", level.shipId, level.level));
  }
}

const ShipsData::Level& ShipsData::Row(std::int32_t shipType, std::int32_t level) const {
  if (const auto type = _levels.find(shipType); type != _levels.end())
    if (const auto row = type->second.find(level); row != type->second.end()) return row->second;
  throw std::out_of_range(fmt::format("ShipType {}, Level {} not found", shipType, level));
}

double ShipsData::GetSailTimeDuration(std::int32_t shipType, std::int32_t level) const {
  return static_cast<double>(_types.at(shipType).sailTimeInSeconds) / GetSpeed(shipType, level);
}

std::int32_t ShipsData::GetMaxLevel(std::int32_t shipType) const {
  return _levels.at(shipType).rbegin()->first;
}

std::vector<std::int32_t> ShipsData::GetMilestones(std::int32_t shipType) const {
  std::vector<std::int32_t> milestones;
  for (const auto& [level, row] : _levels.at(shipType))
    if (row.milestone) milestones.push_back(level);
  return milestones;
}

}  // namespace varnholt
