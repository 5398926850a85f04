#pragma once
#include <map>
#include <utility>
#include <vector>

#include "game/balance/RewardItem.h"
#include "game/daily/missions/MissionRequirementDto.h"

namespace varnholt {

class ImportEntityProvider;

// All missions: what opens and what completes each, what it pays, and which follow each other in a bundle.
// Asking for one that no table knows throws.
class MissionsData {
 public:
  using Requirements = std::vector<MissionRequirementDto>;
  using DailyMission = std::pair<std::int32_t, MissionRequirementType>;
  explicit MissionsData(const ImportEntityProvider& tables);

  const std::vector<std::int32_t>& GetMissionBundleIds() const { return _bundleIds; }  // in the table's order
  const std::vector<std::int32_t>& GetMissionsForBundle(std::int32_t bundleId) const;
  std::int32_t GetMissionCountForBundle(std::int32_t bundleId) const {
    return static_cast<std::int32_t>(GetMissionsForBundle(bundleId).size());
  }
  const Requirements& GetMissionBundleUnlockRequirements(std::int32_t bundleId) const;
  bool Knows(std::int32_t missionId) const { return _autoClaim.contains(missionId); }
  const Requirements& GetMissionUnlockRequirements(std::int32_t missionId) const;
  const Requirements& GetMissionCompletionRequirements(std::int32_t missionId) const;
  const MissionRequirementDto& GetRequirementById(std::int32_t id) const;
  const std::vector<RewardItem>& GetRewardForMission(std::int32_t missionId) const;
  // Those that a day can bring, with what they ask for first.
  const std::vector<DailyMission>& GetDailyMissionRequirementTypePairs() const { return _daily; }
  bool IsMissionAutoClaim(std::int32_t missionId) const;

 private:
  std::vector<std::int32_t> _bundleIds;
  std::map<std::int32_t, std::vector<std::int32_t>> _bundles;
  std::map<std::int32_t, MissionRequirementDto> _requirements;
  std::map<std::int32_t, Requirements> _bundleUnlocks, _unlocks, _completions;
  std::map<std::int32_t, std::vector<RewardItem>> _rewards;
  std::map<std::int32_t, bool> _autoClaim;
  std::vector<DailyMission> _daily;
};

}  // namespace varnholt
