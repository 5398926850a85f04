#include "game/daily/missions/MissionsData.h"

#include <fmt/format.h>
#include <stdexcept>

#include "game/balance/DailyMissionsEntity.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/balance/MissionBundleEntity.h"
#include "game/balance/MissionBundleUnlockRequirementsEntity.h"
#include "game/balance/MissionCompletionRequiremetsEntity.h"
#include "game/balance/MissionRequirementsEntity.h"
#include "game/balance/MissionRewardsEntity.h"
#include "game/balance/MissionUnlockRequirementsEntity.h"
#include "game/balance/MissionsEntity.h"

namespace varnholt {
namespace {

template <class T>
const T& Of(const std::map<std::int32_t, T>& all, std::int32_t id, const char* table) {
  const auto found = all.find(id);
  if (found == all.end()) throw std::out_of_range(fmt::format("{} has no row for {}", table, id));
  return found->second;
}

void EnterOnce(bool isNew, std::int32_t id, const char* table) {
  if (!isNew) throw std::invalid_argument(fmt::format("{} has {} twice", table, id));
}

}  // namespace

MissionsData::MissionsData(const ImportEntityProvider& tables) {
  for (const auto& row : tables.GetEntity<MissionBundleEntity>().Params) {
    auto& missions = _bundles[row.BundleId];
    if (missions.empty()) _bundleIds.push_back(row.BundleId);
    missions.push_back(row.MissionId);
  }
  for (const auto& row : tables.GetEntity<MissionRequirementsEntity>().Params) {
    const MissionRequirementDto requirement{row.RequirementId, row.RequirementType, row.SubType,
                                            row.RequiredValue};
    EnterOnce(_requirements.emplace(row.RequirementId, requirement).second, row.RequirementId,
              MissionRequirementsEntity::kTable);
  }
  for (const auto& row : tables.GetEntity<MissionBundleUnlockRequirementsEntity>().Params)
    _bundleUnlocks[row.MissionBundleId].push_back(GetRequirementById(row.RequirementId));
  for (const auto& row : tables.GetEntity<MissionUnlockRequirementsEntity>().Params)
    _unlocks[row.MissionId].push_back(GetRequirementById(row.RequirementId));
  for (const auto& row : tables.GetEntity<MissionCompletionRequiremetsEntity>().Params)
    _completions[row.MissionId].push_back(GetRequirementById(row.RequirementId));
  for (const auto& row : tables.GetEntity<MissionRewardsEntity>().Params)
    _rewards[row.MissionId].push_back({row.RewardType, row.SubType, row.Amount});
  for (const auto& row : tables.GetEntity<DailyMissionsEntity>().Params)
    _daily.emplace_back(row.MissionId,
                        GetMissionCompletionRequirements(row.MissionId).front().RequirementType);
  for (const auto& row : tables.GetEntity<MissionsEntity>().Params)
    EnterOnce(_autoClaim.emplace(row.MissionId, row.AutoClaim).second, row.MissionId, MissionsEntity::kTable);
}

const std::vector<std::int32_t>& MissionsData::GetMissionsForBundle(std::int32_t bundleId) const {
  return Of(_bundles, bundleId, MissionBundleEntity::kTable);
}
const MissionsData::Requirements& MissionsData::GetMissionBundleUnlockRequirements(
    std::int32_t bundleId) const {
  return Of(_bundleUnlocks, bundleId, MissionBundleUnlockRequirementsEntity::kTable);
}
const MissionsData::Requirements& MissionsData::GetMissionUnlockRequirements(std::int32_t missionId) const {
  return Of(_unlocks, missionId, MissionUnlockRequirementsEntity::kTable);
}
const MissionsData::Requirements& MissionsData::GetMissionCompletionRequirements(
    std::int32_t missionId) const {
  return Of(_completions, missionId, MissionCompletionRequiremetsEntity::kTable);
}
const MissionRequirementDto& MissionsData::GetRequirementById(std::int32_t id) const {
  return Of(_requirements, id, MissionRequirementsEntity::kTable);
}
const std::vector<RewardItem>& MissionsData::GetRewardForMission(std::int32_t missionId) const {
  return Of(_rewards, missionId, MissionRewardsEntity::kTable);
}
bool MissionsData::IsMissionAutoClaim(std::int32_t missionId) const {
  return Of(_autoClaim, missionId, MissionsEntity::kTable);
}

}  // namespace varnholt
