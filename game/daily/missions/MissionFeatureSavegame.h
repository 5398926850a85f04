#pragma once
#include <list>

#include "base/json/SerializableTimestamp.h"
#include "base/records/Fields.h"
#include "game/daily/missions/DailyMissionSlotSavegame.h"
#include "game/daily/missions/MissionBundleSavegame.h"

namespace varnholt {

// All missions.
struct MissionFeatureSavegame {
  std::list<MissionBundleSavegame> MissionBundleSavegames;
  std::list<DailyMissionSlotSavegame> DailyMissionSlotSavegames;
  SerializableTimestamp LastDailyMissionReroll;
  void Tell(Fields& f) {
    f("MissionBundleSavegames", MissionBundleSavegames);
    f("DailyMissionSlotSavegames", DailyMissionSlotSavegames);
    f("LastDailyMissionReroll", LastDailyMissionReroll);
  }
};

}  // namespace varnholt
