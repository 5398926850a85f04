#include "game/daily/missions/MissionBundlePool.h"

#include <algorithm>
#include <stdexcept>

namespace varnholt {

void MissionBundlePool::Initialize() {
  AddNewBundles();
  for (MissionBundlePersistence& bundle : _persistence.MissionBundlePersistences()) {
    try {
      _bundles.push_back(_make(bundle));
    } catch (const std::exception& error) {  // the tables have changed: it waits for its missions' return
      _log.Error("The missions of bundle {0} can't be played: {1}", bundle.Id(), error.what());
    }
  }
}

void MissionBundlePool::AddNewBundles() {
  constexpr std::int32_t KTutorialMissionBundleId = 8000;  // the logbook shows the first steps
  const auto& known = _persistence.MissionBundlePersistences();
  for (const std::int32_t id : _data.GetMissionBundleIds())
    if (id != KTutorialMissionBundleId &&
        std::ranges::none_of(known, [id](const auto& b) { return b.Id() == id; }))
      _persistence.AddMissionBundle(_missions.CreateMissionBundleSavegame(id));
}

MissionBundleModel& MissionBundlePool::GetMissionBundleById(std::int32_t id) const {
  const auto bundle = std::ranges::find(_bundles, id, [](const Bundle& b) { return b->Id(); });
  if (bundle == _bundles.end()) throw std::out_of_range("No Mission with that Id found in pool");
  return **bundle;
}

}  // namespace varnholt
