#pragma once
#include <vector>

#include "game/battle/combat/CombatantState.h"

namespace varnholt {

enum class BattleResult : std::int32_t { Cancelled = 0, Victory = 1, Defeat = 2 };

// How a battle went.
struct BattleResultDto {
  std::int32_t BattleLevel = 0;
  varnholt::BattleResult BattleResult{};
  std::vector<CombatantState> CombatantStates;  // of the enemies, slot by slot
  std::vector<std::int32_t> Captains;           // who fought
};

}  // namespace varnholt
