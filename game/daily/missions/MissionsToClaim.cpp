#include "game/daily/missions/MissionsToClaim.h"

#include <algorithm>

namespace varnholt {
namespace {

bool AnyIn(const auto& all) {
  return std::ranges::any_of(all, [](const auto& one) { return one->ActiveMissionClaimable().Value(); });
}

}  // namespace

void MissionsToClaim::Initialize() {
  for (const auto& bundle : _pool.MissionBundleModels())
    bundle->ActiveMissionClaimable().Subscribe(_life,
                                               [this] { _bundles.Set(AnyIn(_pool.MissionBundleModels())); });
  SubscribeForEachEntry(_life, _dailyPool.DailyMissionSlotModels(),
                        [this](IDisposer& life, const DailyMissionsPoolModel::Slot& slot) {
                          slot->ActiveMissionClaimable().Subscribe(
                              life, [this] { _daily.Set(AnyIn(_dailyPool.DailyMissionSlotModels())); });
                        });
}

}  // namespace varnholt
