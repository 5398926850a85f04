#pragma once
#include <cstdint>

#include "base/records/Fields.h"
#include "game/battle/adventure/AdventureCollectibleType.h"

namespace varnholt {

// A find of the day's adventure.
struct AdventureCollectibleSavegame {
  AdventureCollectibleType CollectibleType{};
  std::int32_t AcquiredAtBattleLevel = 0;
  std::int32_t Grade = 0;
  void Tell(Fields& f) {
    f("CollectibleType", CollectibleType);
    f("AcquiredAtBattleLevel", AcquiredAtBattleLevel);
    f("Grade", Grade);
  }
};

}  // namespace varnholt
