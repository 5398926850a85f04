/*
 * Describes the rows of AdventureBonusCollectibles.csv: a bonus type, its values in three tiers
 * and its chance.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// The bonuses that can be found on an adventure.
struct AdventureBonusCollectiblesEntity {
  static constexpr const char* kTable = "AdventureBonusCollectibles";
  struct Param {
    std::int32_t Type = 0;
    double Tier1 = 0;
    double Tier2 = 0;
    double Tier3 = 0;
    std::int32_t Chance = 0;
    void Tell(Fields& f) {
      f("Type", Type);
      f("Tier1", Tier1);
      f("Tier2", Tier2);
      f("Tier3", Tier3);
      f("Chance", Chance);
    }
  };
  // GetEntity builds the entity from the rows alone, so this has to stay its first member.
  std::vector<Param> Params;
};

}  // namespace varnholt
