#pragma once
#include "game/balance/MissionRequirementType.h"
#include "game/daily/missions/MissionTexts.h"
#include "game/fleet/ShipsData.h"

namespace varnholt {

// Missions in words. A bundle without a name, or a goal that is never shown, throws.
class MissionsDescriptionService {
 public:
  MissionsDescriptionService(const ShipsData& shipTable, const MissionTexts& texts)
      : _shipTable(shipTable), _texts(texts) {}

  std::string GetMissionBundleName(std::int32_t bundleId) const;
  std::string GetMissionBundleAnalyticsName(std::int32_t bundleId) const;  // the same in every language
  std::string GetMissionDescription(MissionRequirementType requirementType, std::int32_t requirementSubType,
                                    double requiredValue) const;
  std::string GetMissionProgressText(MissionRequirementType requirementType, double progress,
                                     double requiredValue) const;

 private:
  const ShipsData& _shipTable;
  const MissionTexts& _texts;
};

}  // namespace varnholt
