#include "tools/pace/Missions.h"

#include <algorithm>
#include <fmt/format.h>

#include "game/daily/missions/DailyMissionsPoolModel.h"
#include "game/daily/missions/MissionBundlePool.h"

namespace varnholt::pace {
namespace {

// Whether it is so for any open mission, of the lines or of the day.
template <class F>
bool AnyOf(World& world, F isIt) {
  return std::ranges::any_of(world.Get<MissionBundlePool>().MissionBundleModels(), isIt) ||
         std::ranges::any_of(world.Get<DailyMissionsPoolModel>().DailyMissionSlotModels().Items(), isIt);
}

}  // namespace

double Missions::Claim() {
  const bool claimed = AnyOf(_world, [this](const auto& place) {
    if (!place->ActiveMissionClaimable().Value()) return false;
    MissionModel& mission = *place->ActiveMission().Value();
    mission.Claim();
    _diary.New(Diary::Mission, fmt::format("mission {}", mission.Id()));
    return true;
  });
  if (!claimed) return 0;
  ++_claimed;
  return 3;
}

bool Missions::Want(Goal what) const {
  return AnyOf(_world, [what](const auto& place) {
    const auto& mission = place->ActiveMission().Value();
    return mission && !mission->Complete().Value() && mission->RequirementType() == what;
  });
}

}  // namespace varnholt::pace
