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
  MissionController(const MissionsDescriptionService& descriptions, const RewardsDescriptionService& rewards,
                    const SpriteService& sprites, const MissionsData& data)
      : _descriptions(descriptions), _rewards(rewards), _sprites(sprites), _data(data) {}

  // The row follows the mission as long as `life` lasts.
  void SetCurrentMission(MissionItemView& view, const std::shared_ptr<MissionModel>& mission,
                         IDisposer& life) const;

  std::string Description(const MissionModel& mission) const;
  void ShowLook(MissionView& view, const MissionModel& mission) const;  // and rewards
  void ShowProgress(MissionView& view, const MissionModel& mission) const;

 private:
  const MissionsDescriptionService& _descriptions;
  const RewardsDescriptionService& _rewards;
  const SpriteService& _sprites;
  const MissionsData& _data;
};

}  // namespace varnholt
