#pragma once
#include <string>

#include "base/records/Fields.h"

namespace varnholt {

// How a ship has come out of the day's battles.
struct AdventureCombatantSavegame {
  std::string ShipId;
  double HealthDeviation = 0;
  bool IsDead = false;
  void Tell(Fields& f) {
    f("ShipId", ShipId);
    f("HealthDeviation", HealthDeviation);
    f("IsDead", IsDead);
  }
};

}  // namespace varnholt
