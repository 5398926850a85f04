#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// How far the saga is, and who fights where.
struct ShipBattlesSavegame {
  std::int32_t CurrentLevel = 0;
  std::vector<std::string> BattleFormation;
  void Tell(Fields& f) {
    f("CurrentLevel", CurrentLevel);
    f("BattleFormation", BattleFormation);
  }
};

}  // namespace varnholt
