#pragma once
#include "game/daily/missions/MissionItemView.h"
#include "game/daily/missions/MissionModel.h"
#include "game/daily/missions/MissionsDescriptionService.h"
#include "game/rewards/gifts/RewardsDescriptionService.h"
#include "game/rewards/gifts/SpriteService.h"

namespace varnholt {

// Tells a mission in pictures and words: in a row of the panel, or on the banner.
class MissionController {
 public:
  MissionController(const MissionsDescriptionService& missionDescriptions,
                    const RewardsDescriptionService& rewardDescriptions, const SpriteService& pictures,
                    const MissionsData& missionTable)
      : _missionDescriptions(missionDescriptions),
        _rewardDescriptions(rewardDescriptions),
        _pictures(pictures),
        _missionTable(missionTable) {}

  // The row follows the mission as long as `life` lasts.
  void SetCurrentMission(MissionItemView& view, const std::shared_ptr<MissionModel>& mission,
                         IDisposer& life) const;

  std::string Description(const MissionModel& mission) const;
  void ShowLook(MissionView& view, const MissionModel& mission) const;  // and rewards
  void ShowProgress(MissionView& view, const MissionModel& mission) const;

 private:
  const MissionsDescriptionService& _missionDescriptions;
  const RewardsDescriptionService& _rewardDescriptions;
  const SpriteService& _pictures;
  const MissionsData& _missionTable;
};

}  // namespace varnholt
