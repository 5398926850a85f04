#pragma once
#include <cstdint>
#include <optional>
#include <vector>

#include "base/records/Fields.h"
#include "game/daily/missions/MissionRequirementSavegame.h"
#include "game/daily/missions/MissionSavegame.h"

namespace varnholt {

// A line of missions and where the player is in it.
struct MissionBundleSavegame {
  std::int32_t Id = 0;
  std::optional<MissionSavegame> CurrentMissionSavegame;
  std::int32_t CurrentMissionIndex = 0;
  std::vector<MissionRequirementSavegame> MissionBundleUnlockRequirementSavegames;
  void Tell(Fields& f) {
    f("Id", Id);
    f("CurrentMissionSavegame", CurrentMissionSavegame);
    f("CurrentMissionIndex", CurrentMissionIndex);
    f("MissionBundleUnlockRequirementSavegames", MissionBundleUnlockRequirementSavegames);
  }
};

}  // namespace varnholt
