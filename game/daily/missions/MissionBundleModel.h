#pragma once
#include "game/daily/missions/MissionBundlePersistence.h"
#include "game/daily/missions/MissionModel.h"
#include "game/daily/missions/MissionsSavegameFactory.h"

namespace varnholt {

// Missions that follow one another. The next one stands there as soon as the last one has been paid.
class MissionBundleModel {
 public:
  struct Surroundings {
    const MissionsData& MissionTable;
    const MissionRequirementsFactory& Requirements;
    const MissionsSavegameFactory& NewMissions;
    const MissionModel::Factory& MakeMission;
    IAnalyticsLogger& Diary;
  };
  using Factory = varnholt::Factory<MissionBundleModel(MissionBundlePersistence& bundle)>;
  MissionBundleModel(MissionBundlePersistence& bundle, IDisposer& life, const Surroundings& around);

  std::int32_t Id() const { return _bundle.Id(); }
  const IReadOnlyReactiveProperty<bool>& Unlocked() const { return _unlocked; }
  // Empty before it is unlocked, and after the last one.
  const IReadOnlyReactiveProperty<std::shared_ptr<MissionModel>>& ActiveMission() const { return _active; }
  const IReadOnlyReactiveProperty<bool>& ActiveMissionClaimable() const { return _claimable; }
  const IReadOnlyReactiveProperty<bool>& AllMissionsComplete() const { return _allComplete; }

 private:
  void Go(std::int32_t index);  // to the mission at that place, unless it is under way already
  void Unlock();
  void SetUp(const std::shared_ptr<MissionPersistence>& mission);

  MissionBundlePersistence& _bundle;
  IDisposer& _life;
  const Surroundings& _around;
  ReactiveProperty<bool> _unlocked, _claimable;
  ReactiveProperty<std::shared_ptr<MissionModel>> _active;
  IReadOnlyReactiveProperty<bool> _allComplete;
  CustomLifecycle _mission;
};

}  // namespace varnholt
