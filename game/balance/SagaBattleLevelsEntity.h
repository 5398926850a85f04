#pragma once
#include <cstdint>
#include <vector>

#include "game/balance/EnemySlots.h"

namespace varnholt {

// How strong the enemies of each saga level are.
struct SagaBattleLevelsEntity {
  static constexpr const char* kTable = "SagaBattleLevels";
  struct Param : EnemySlots {
    std::int32_t Level = 0;
    std::int32_t PlayerShipAmount = 0;
    double TargetBattlePower = 0;
    void Tell(Fields& f) {
      f("Level", Level);
      f("PlayerShipAmount", PlayerShipAmount);
      f("TargetBattlePower", TargetBattlePower);
      TellSlots(f);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
