#pragma once
#include "game/fleet/captains/CaptainMapAbilityData.h"
#include "game/fleet/captains/CaptainsPool.h"

namespace varnholt {

// What the captain on board makes of a ship's cargo and speed; 1 where nobody is.
class CaptainsOnBoard {
 public:
  CaptainsOnBoard(const CaptainAssignmentsPersistence& assignments, const CaptainsPool& captains,
                  const CaptainMapAbilityData& mapAbilities)
      : _assignments(assignments), _captains(captains), _mapAbilities(mapAbilities) {}

  double CapacityMultiplier(std::string_view shipId) const {
    return Ask(shipId, &CaptainMapAbilityData::GetCapacityMultiplier);
  }
  double SpeedMultiplier(std::string_view shipId) const {
    return Ask(shipId, &CaptainMapAbilityData::GetSpeedMultiplier);
  }

 private:
  using Multiplier = double (CaptainMapAbilityData::*)(std::int32_t, std::int32_t, std::int32_t) const;
  double Ask(std::string_view shipId, Multiplier multiplier) const {
    const auto id = _assignments.GetAssignedCaptain(shipId);
    const auto captain = _captains.CaptainModels().find(id.value_or(0));
    if (captain == _captains.CaptainModels().end()) return 1;
    return (_mapAbilities.*multiplier)(*id, captain->second->Stars().Value(),
                                       captain->second->Level().Value());
  }

  const CaptainAssignmentsPersistence& _assignments;
  const CaptainsPool& _captains;
  const CaptainMapAbilityData& _mapAbilities;
};

}  // namespace varnholt
