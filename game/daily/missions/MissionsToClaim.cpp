#include "game/daily/missions/MissionsToClaim.h"

#include <algorithm>

namespace varnholt {
namespace {

bool AnyIn(const auto& all) {
  return std::ranges::any_of(all, [](const auto& one) { return one->ActiveMissionClaimable().Value(); });
}

}  // namespace

void MissionsToClaim::Initialize() {
  for (const auto& bundle : _missionLines.MissionBundleModels())
    bundle->ActiveMissionClaimable().Subscribe(
        _life, [this] { _bundles.Set(AnyIn(_missionLines.MissionBundleModels())); });
  SubscribeForEachEntry(_life, _dailyMissions.DailyMissionSlotModels(),
                        [this](IDisposer& life, const DailyMissionsPoolModel::Slot& slot) {
                          slot->ActiveMissionClaimable().Subscribe(
                              life, [this] { _daily.Set(AnyIn(_dailyMissions.DailyMissionSlotModels())); });
                        });
}

}  // namespace varnholt
