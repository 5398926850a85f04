#pragma once
#include <list>
#include <set>

#include "base/container/IInitializable.h"
#include "base/random/RandomGenerator.h"
#include "base/time/Midnight.h"
#include "game/daily/missions/DailyMissionSlotModel.h"
#include "game/daily/missions/MissionFeaturePersistence.h"
#include "game/daily/missions/MissionsUnlockModel.h"

namespace varnholt {

// Three missions a day, each of another kind, and none of a kind that the player had the day before.
class DailyMissionsPoolModel final : public IInitializable {
 public:
  struct Surroundings {
    const MissionsData& Data;
    MissionFeaturePersistence& Missions;
    const DailyMissionSlotModel::Factory& MakeSlot;
    const MissionsUnlockModel& Unlock;
    IRandomRangeProvider& Luck;
    Scheduler& Clock;
    const IDispatcher& Dispatcher;
  };
  DailyMissionsPoolModel(IDisposer& life, const Surroundings& around)
      : _life(life), _around(around), _midnight(around.Clock, around.Dispatcher, life) {}
  void Initialize() override;

  // The rest of the day.
  const IReadOnlyReactiveProperty<std::int64_t>& SecondsUntilReset() const { return _midnight.SecondsLeft(); }
  using Slot = std::shared_ptr<DailyMissionSlotModel>;
  const ReactiveCollection<Slot>& DailyMissionSlotModels() const { return _slots; }

 private:
  void Begin();
  void BeginDay();
  void Draw();
  std::vector<MissionsData::DailyMission> Candidates(const std::set<MissionRequirementType>& without) const;

  IDisposer& _life;
  const Surroundings& _around;
  ReactiveCollection<Slot> _slots;
  Midnight _midnight;
};

}  // namespace varnholt
