#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// How much harder the adventure becomes each time it was finished.
struct AdventureBattleEvolutionsEntity {
  static constexpr const char* kTable = "AdventureBattleEvolutions";
  struct Param {
    std::int32_t ValidBeforeEvolutions = 0;
    double DifficultyScale = 0;
    void Tell(Fields& f) {
      f("ValidBeforeEvolutions", ValidBeforeEvolutions);
      f("DifficultyScale", DifficultyScale);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
