#pragma once
#include "game/daily/missions/DailyMissionsPoolModel.h"
#include "game/daily/missions/MissionBundlePool.h"

namespace varnholt {

// Whether a reward waits to be fetched.
class MissionsToClaim final : public IInitializable {
 public:
  MissionsToClaim(IDisposer& life, const MissionBundlePool& missionLines,
                  const DailyMissionsPoolModel& dailyMissions)
      : _life(life), _missionLines(missionLines), _dailyMissions(dailyMissions) {}
  void Initialize() override;

  const IReadOnlyReactiveProperty<bool>& InBundles() const { return _bundles; }
  const IReadOnlyReactiveProperty<bool>& OfTheDay() const { return _daily; }

 private:
  IDisposer& _life;
  const MissionBundlePool& _missionLines;
  const DailyMissionsPoolModel& _dailyMissions;
  ReactiveProperty<bool> _bundles, _daily;
};

}  // namespace varnholt
