/*
 * Gathers what is saved about missions: the bundles, the daily slots and the time of the last
 * daily reroll.
 */
#pragma once
#include <vector>

#include "base/json/SerializableTimestamp.h"
#include "base/records/Fields.h"
#include "game/missions/DailyMissionSlotSavegame.h"
#include "game/missions/MissionBundleSavegame.h"

namespace varnholt {

// All missions.
struct MissionFeatureSavegame {
  std::vector<MissionBundleSavegame> MissionBundleSavegames;
  std::vector<DailyMissionSlotSavegame> DailyMissionSlotSavegames;
  SerializableTimestamp LastDailyMissionReroll;
  // The keys are literals, so a member can be renamed here without changing the name that Fields
  // is told.
  void Tell(Fields& f) {
    f("MissionBundleSavegames", MissionBundleSavegames);
    f("DailyMissionSlotSavegames", DailyMissionSlotSavegames);
    f("LastDailyMissionReroll", LastDailyMissionReroll);
  }
};

}  // namespace varnholt
