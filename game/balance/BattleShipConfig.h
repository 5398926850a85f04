#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

// What a battle costs, and how long clouds hide the map while it changes.
struct BattleShipConfig {
  static constexpr const char* kConfig = "BattleShipConfig";
  std::int32_t BattleEnergyCost = 0;
  float TransitionFadeDuration = 0, TransitionMaxDelay = 0;  // seconds: of a cloud, until the last one comes
  void Tell(Fields& f) {
    f("BattleEnergyCost", BattleEnergyCost);
    f("TransitionFadeDuration", TransitionFadeDuration);
    f("TransitionMaxDelay", TransitionMaxDelay);
  }
};

}  // namespace varnholt
