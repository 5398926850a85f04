#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "game/balance/CaptainLevelsEntity.h"
#include "game/balance/CaptainStarsEntity.h"
#include "game/balance/CaptainsEntity.h"
#include "game/fleet/captains/CaptainAbilityType.h"

namespace varnholt {

class ImportEntityProvider;

// What captains can do, and what their stars and levels take. Asking for what no table knows throws.
class CaptainsData {
 public:
  explicit CaptainsData(const ImportEntityProvider& tables);

  const std::vector<std::int32_t>& Captains() const { return _ids; }  // in the table's order
  const std::string& GetCaptainName(std::int32_t captainId) const { return _captains.at(captainId).Name; }
  const std::string& GetCaptainFlavorTextLocaKey(std::int32_t captainId) const {
    return _captains.at(captainId).FlavorTextLocaKey;
  }
  CaptainAbilityType GetAbilityByCaptainId(std::int32_t captainId) const {
    return static_cast<CaptainAbilityType>(_captains.at(captainId).AbilityType);
  }
  double GetDuration(std::int32_t captainId) const { return _captains.at(captainId).Duration; }  // seconds

  std::int32_t GetMaxStars(std::int32_t captainId) const {
    return static_cast<std::int32_t>(_stars.at(captainId).size());
  }
  // Without a star, both are the lowest that this captain can have.
  std::int32_t LevelCap(std::int32_t captainId, std::int32_t stars) const;
  float GetAbilityMultiplier(std::int32_t captainId, std::int32_t stars) const;
  std::int32_t GetCardCostForStars(std::int32_t captainId, std::int32_t stars) const {  // from one star less
    return _stars.at(captainId).at(stars).CardCost;
  }
  std::int32_t GetTotalCardsUntil(std::int32_t captainId, std::int32_t stars) const;

  double GetAbilityBaseValue(std::int32_t captainId, std::int32_t level) const {
    return level == 0 ? 0 : _levels.at(captainId).at(level).AbilityValue;
  }
  double GetExperienceCost(std::int32_t captainId, std::int32_t level) const {  // from the very beginning
    return _levels.at(captainId).at(level).ExperienceNeeded;
  }
  std::int32_t GetLevelForExperience(std::int32_t captainId, double experience) const;

 private:
  using Level = CaptainLevelsEntity::Param;
  using Stars = CaptainStarsEntity::Param;
  template <class T>
  T Least(std::int32_t captainId, T Stars::*member) const;

  std::vector<std::int32_t> _ids;
  std::map<std::int32_t, CaptainsEntity::Param> _captains;
  std::map<std::int32_t, std::map<std::int32_t, Level>> _levels;
  std::map<std::int32_t, std::map<std::int32_t, Stars>> _stars;
};

}  // namespace varnholt
