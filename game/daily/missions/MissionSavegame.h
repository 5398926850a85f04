/*
 * Holds what is saved of a mission: whether it was paid, and how far its requirements are.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"
#include "game/daily/missions/MissionRequirementSavegame.h"

namespace varnholt {

// A mission on its way.
struct MissionSavegame {
  // Also the key by which MissionModel finds the rewards and the automatic claim in the
  // MissionTable.
  std::int32_t Id = 0;
  std::vector<MissionRequirementSavegame> MissionCompletionRequirementSavegames;
  std::vector<MissionRequirementSavegame> MissionUnlockRequirementSavegames;
  bool Claimed = false;
  void Tell(Fields& f) {
    f("Id", Id);
    f("MissionCompletionRequirementSavegames", MissionCompletionRequirementSavegames);
    f("MissionUnlockRequirementSavegames", MissionUnlockRequirementSavegames);
    f("Claimed", Claimed);
  }
};

}  // namespace varnholt
