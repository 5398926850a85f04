#include "game/daily/missions/MissionBundlePool.h"

#include <algorithm>
#include <stdexcept>

namespace varnholt {

void MissionBundlePool::Initialize() {
  AddNewBundles();
  for (MissionBundlePersistence& bundle : _missionRecords.MissionBundlePersistences()) {
    try {
      _bundles.push_back(_makeMissionLine(bundle));
    } catch (const std::exception& error) {  // the tables have changed: it waits for its missions' return
      _log.Error("The missions of bundle {0} can't be played: {1}", bundle.Id(), error.what());
    }
  }
}

void MissionBundlePool::AddNewBundles() {
  constexpr std::int32_t KTutorialMissionBundleId = 8000;  // the logbook shows the first steps
  const auto& known = _missionRecords.MissionBundlePersistences();
  for (const std::int32_t id : _missionTable.GetMissionBundleIds())
    if (id != KTutorialMissionBundleId &&
        std::ranges::none_of(known, [id](const auto& b) { return b.Id() == id; }))
      _missionRecords.AddMissionBundle(_newMissions.CreateMissionBundleSavegame(id));
}

MissionBundleModel& MissionBundlePool::GetMissionBundleById(std::int32_t id) const {
  const auto bundle = std::ranges::find(_bundles, id, [](const Bundle& b) { return b->Id(); });
  if (bundle == _bundles.end()) throw std::out_of_range("No Mission with that Id found in pool");
  return **bundle;
}

}  // namespace varnholt
