#include "game/daily/missions/DailyMissionSlotModel.h"

#include <stdexcept>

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
  if (!mission || !IsKnown(*mission)) return;  // the pool draws another
  const auto active = _around.MakeMission(mission, MissionDetailsDto{mission->Id(), {}, {}});
  _active.Set(active);
  CombineLatest(active->Complete(), active->Claimed(), [](bool complete, bool claimed) {
    return complete && !claimed;
  }).Subscribe(_mission, [this](bool claimable) { _claimable.Set(claimable); });
}

// The tables may have changed since, or the island comes from a phone with a newer game.
bool DailyMissionSlotModel::IsKnown(MissionPersistence& mission) const {
  try {
    return _around.Missions.IsUpToDate(mission);
  } catch (const std::out_of_range&) {
    return false;
  }
}

void DailyMissionSlotModel::QueueMissionReset() {
  const std::shared_ptr<MissionModel>& mission = _active.Value();
  if (!mission || !mission->Complete().Value()) return Reset();
  mission->Claimed().IfTrue().First().Subscribe(_mission, [this] { Reset(); });
}

void DailyMissionSlotModel::Reset() {
  if (const auto next = _slot.QueuedMissionId())
    _slot.SetCurrentMission(_around.Missions.CreateMissionSavegame(*next));
}

}  // namespace varnholt
