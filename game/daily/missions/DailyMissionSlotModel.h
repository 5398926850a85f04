#pragma once
#include "game/daily/missions/DailyMissionSlotPersistence.h"
#include "game/daily/missions/MissionModel.h"
#include "game/daily/missions/MissionsSavegameFactory.h"

namespace varnholt {

// One of the missions of the day. What is complete waits for the player, also over night.
class DailyMissionSlotModel {
 public:
  struct Surroundings {
    const MissionsSavegameFactory& NewMissions;
    const MissionModel::Factory& MakeMission;
  };
  using Factory = varnholt::Factory<DailyMissionSlotModel(DailyMissionSlotPersistence& slot)>;
  DailyMissionSlotModel(DailyMissionSlotPersistence& slot, IDisposer& life, const Surroundings& around);

  const IReadOnlyReactiveProperty<std::shared_ptr<MissionModel>>& ActiveMission() const { return _active; }
  const IReadOnlyReactiveProperty<bool>& ActiveMissionClaimable() const { return _claimable; }
  DateTime LastReset() const { return _slot.LastMissionReset(); }
  std::optional<std::int32_t> QueuedMission() const { return _slot.QueuedMissionId(); }
  void QueueMission(std::int32_t missionId) { _slot.SetNextMissionId(missionId); }
  void QueueMissionReset();  // to the mission that was queued

 private:
  void Reset();
  void SetUp(const std::shared_ptr<MissionPersistence>& mission);

  DailyMissionSlotPersistence& _slot;
  const Surroundings& _around;
  ReactiveProperty<std::shared_ptr<MissionModel>> _active;
  ReactiveProperty<bool> _claimable;
  CustomLifecycle _mission;
};

}  // namespace varnholt
