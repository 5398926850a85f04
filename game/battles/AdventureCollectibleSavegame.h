#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

// A find of the day's adventure.
struct AdventureCollectibleSavegame {
  std::int32_t CollectibleType = 0;
  std::int32_t AcquiredAtBattleLevel = 0;
  std::int32_t Grade = 0;
  void Tell(Fields& f) {
    f("CollectibleType", CollectibleType);
    f("AcquiredAtBattleLevel", AcquiredAtBattleLevel);
    f("Grade", Grade);
  }
};

}  // namespace varnholt
