#pragma once
#include "base/container/IInitializable.h"
#include "game/daily/missions/MissionBundleModel.h"
#include "game/daily/missions/MissionFeaturePersistence.h"

namespace varnholt {

// All bundles of missions. Those that a new version of the game brings join at the next start.
class MissionBundlePool final : public IInitializable {
 public:
  using Bundle = std::shared_ptr<MissionBundleModel>;
  MissionBundlePool(const MissionsData& missionTable, const MissionsSavegameFactory& newMissions,
                    MissionFeaturePersistence& missionRecords,
                    const MissionBundleModel::Factory& makeMissionLine, IMVPLogger& log)
      : _missionTable(missionTable),
        _newMissions(newMissions),
        _missionRecords(missionRecords),
        _makeMissionLine(makeMissionLine),
        _log(log) {}
  void Initialize() override;

  const std::vector<Bundle>& MissionBundleModels() const { return _bundles; }
  MissionBundleModel& GetMissionBundleById(std::int32_t id) const;  // throws when there is none

 private:
  void AddNewBundles();

  const MissionsData& _missionTable;
  const MissionsSavegameFactory& _newMissions;
  MissionFeaturePersistence& _missionRecords;
  const MissionBundleModel::Factory& _makeMissionLine;
  IMVPLogger& _log;
  std::vector<Bundle> _bundles;
};

}  // namespace varnholt
