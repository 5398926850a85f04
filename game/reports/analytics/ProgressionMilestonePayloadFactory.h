/*
 * Builds payloads for four kinds of milestone and leaves the sending to the caller. Finished
 * missions are looked up in the mission data and descriptions, while the other three kinds get by
 * with their arguments. The methods are const and keep nothing between calls.
 */
#pragma once
#include "game/daily/missions/MissionsData.h"
#include "game/daily/missions/MissionsDescriptionService.h"
#include "game/reports/analytics/AnalyticsKeys.h"
#include "game/reports/analytics/ProgressionMilestonePayload.h"

namespace varnholt {

class ProgressionMilestonePayloadFactory {
 public:
  ProgressionMilestonePayloadFactory(const MissionsData& missionTable,
                                     const MissionsDescriptionService& missionDescriptions)
      : _missionTable(missionTable), _missionDescriptions(missionDescriptions) {}

  ProgressionMilestonePayload CreateTutorialCompleted(AnalyticsKeys tutorialProgression) const;
  ProgressionMilestonePayload CreateDockBought(std::int32_t dockNumber) const;
  // Throws when the bundle has no such mission.
  ProgressionMilestonePayload CreateMissionCompleted(std::int32_t bundle, std::int32_t missionNumber) const;
  ProgressionMilestonePayload CreateBattleFought(const std::map<std::string, std::string>& context) const;

 private:
  // Both are borrowed, so they must outlive the factory.
  const MissionsData& _missionTable;
  const MissionsDescriptionService& _missionDescriptions;
};

}  // namespace varnholt
