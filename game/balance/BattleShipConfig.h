#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

// What a battle costs.
struct BattleShipConfig {
  static constexpr const char* kConfig = "BattleShipConfig";
  std::int32_t BattleEnergyCost = 0;
  void Tell(Fields& f) { f("BattleEnergyCost", BattleEnergyCost); }
};

}  // namespace varnholt
