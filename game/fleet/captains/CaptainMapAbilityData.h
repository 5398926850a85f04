#pragma once
#include "game/fleet/captains/CaptainsData.h"

namespace varnholt {

// What a captain makes of a ship's cargo and speed: 1 changes nothing, 1.2 is a fifth more.
class CaptainMapAbilityData {
 public:
  explicit CaptainMapAbilityData(const CaptainsData& captainTable) : _captainTable(captainTable) {}

  double GetCapacityMultiplier(std::int32_t captainId, std::int32_t stars, std::int32_t level) const {
    return Multiplier(CaptainAbilityType::MapAbilityCapacityIncrease, captainId, stars, level);
  }
  double GetSpeedMultiplier(std::int32_t captainId, std::int32_t stars, std::int32_t level) const {
    return Multiplier(CaptainAbilityType::MapAbilitySpeedIncrease, captainId, stars, level);
  }

 private:
  double Multiplier(CaptainAbilityType ability, std::int32_t captainId, std::int32_t stars,
                    std::int32_t level) const {
    if (_captainTable.GetAbilityByCaptainId(captainId) != ability) return 1;
    return _captainTable.GetAbilityBaseValue(captainId, level) *
           _captainTable.GetAbilityMultiplier(captainId, stars);
  }
  const CaptainsData& _captainTable;
};

}  // namespace varnholt
