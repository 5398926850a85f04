#include "game/daily/missions/DailyMissionSlotModel.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

DailyMissionSlotModel::DailyMissionSlotModel(DailyMissionSlotPersistence& slot, IDisposer& life,
                                             const Surroundings& around)
    : _slot(slot), _around(around), _mission(life) {
  slot.CurrentMissionPersistence().Subscribe(
      life, [this](const std::shared_ptr<MissionPersistence>& mission) { SetUp(mission); });
}

void DailyMissionSlotModel::SetUp(const std::shared_ptr<MissionPersistence>& mission) {
  _mission.Reset();
  if (!mission || !_around.NewMissions.IsUpToDate(*mission)) return;  // the pool draws another
  const auto active = _around.MakeMission(mission, MissionDetailsDto{mission->Id(), {}, {}});
  _active.Set(active);
  CombineLatest(active->Complete(), active->Claimed(), [](bool complete, bool claimed) {
    return complete && !claimed;
  }).Subscribe(_mission, [this](bool claimable) { _claimable.Set(claimable); });
}

void DailyMissionSlotModel::QueueMissionReset() {
  const std::shared_ptr<MissionModel>& mission = _active.Value();
  if (!mission || !mission->Complete().Value()) return Reset();
  mission->Claimed().IfTrue().First().Subscribe(_mission, [this] { Reset(); });
}

void DailyMissionSlotModel::Reset() {
  const auto next = _slot.QueuedMissionId();
  if (next && _around.NewMissions.Knows(*next))  // otherwise the next day brings one
    _slot.SetCurrentMission(_around.NewMissions.CreateMissionSavegame(*next));
}

}  // namespace varnholt
