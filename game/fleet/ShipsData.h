#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "game/balance/ShipLevelsEntity.h"
#include "game/balance/ShipTypesEntity.h"
#include "game/balance/SizeType.h"

namespace varnholt {

class ImportEntityProvider;

// What ships carry, cost and can do, by type and level. Asking for what no table knows throws.
class ShipsData {
 public:
  static constexpr std::int32_t RouteAutomationUnlocksAtLevel = 20;
  explicit ShipsData(const ImportEntityProvider& tables);

  const std::string& GetName(std::int32_t shipType) const { return _types.at(shipType).name; }
  std::int32_t GetBuyCost(std::int32_t shipType) const { return _types.at(shipType).buyCost; }  // in parts
  SizeType GetShipSizeType(std::int32_t shipType) const {
    return static_cast<SizeType>(_types.at(shipType).size);
  }
  double GetUpgradeCost(std::int32_t shipType, std::int32_t level) const {
    return Row(shipType, level).upgradeCost;
  }
  double GetCapacity(std::int32_t shipType, std::int32_t level) const {
    return Row(shipType, level).capacity;
  }
  double GetSpeedPerCent(std::int32_t shipType, std::int32_t level) const {
    return Row(shipType, level).speed * 100;
  }
  double GetSailTimeDuration(std::int32_t shipType, std::int32_t level) const;  // seconds
  std::int32_t GetMaxLevel(std::int32_t shipType) const;
  std::vector<std::int32_t> GetMilestones(std::int32_t shipType) const;

 private:
  using Level = ShipLevelsEntity::Param;
  const Level& Row(std::int32_t shipType, std::int32_t level) const;

  std::map<std::int32_t, ShipTypesEntity::Param> _types;
  std::map<std::int32_t, std::map<std::int32_t, Level>> _levels;  // those a player can reach
};

}  // namespace varnholt
