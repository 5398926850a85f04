#pragma once
#include "base/container/IInitializable.h"
#include "game/daily/missions/MissionBundleModel.h"
#include "game/daily/missions/MissionFeaturePersistence.h"

namespace varnholt {

// All bundles of missions. Those that a new version of the game brings join at the next start.
class MissionBundlePool final : public IInitializable {
 public:
  using Bundle = std::shared_ptr<MissionBundleModel>;
  MissionBundlePool(const MissionsData& data, const MissionsSavegameFactory& missions,
                    MissionFeaturePersistence& persistence, const MissionBundleModel::Factory& make,
                    IMVPLogger& log)
      : _data(data), _missions(missions), _persistence(persistence), _make(make), _log(log) {}
  void Initialize() override;

  const std::vector<Bundle>& MissionBundleModels() const { return _bundles; }
  MissionBundleModel& GetMissionBundleById(std::int32_t id) const;  // throws when there is none

 private:
  void AddNewBundles();

  const MissionsData& _data;
  const MissionsSavegameFactory& _missions;
  MissionFeaturePersistence& _persistence;
  const MissionBundleModel::Factory& _make;
  IMVPLogger& _log;
  std::vector<Bundle> _bundles;
};

}  // namespace varnholt
