#pragma once
#include <cstdint>
#include <optional>

#include "base/json/SerializableTimestamp.h"
#include "base/records/Fields.h"
#include "game/daily/missions/MissionSavegame.h"

namespace varnholt {

// One of the missions of the day.
struct DailyMissionSlotSavegame {
  std::optional<MissionSavegame> CurrentMissionSavegame;
  SerializableTimestamp LastReset;
  std::int32_t QueuedMissionId = 0;
  void Tell(Fields& f) {
    f("CurrentMissionSavegame", CurrentMissionSavegame);
    f("LastReset", LastReset);
    f("QueuedMissionId", QueuedMissionId);
  }
};

}  // namespace varnholt
