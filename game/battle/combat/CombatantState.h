#pragma once
#include <cstdint>

namespace varnholt {

enum class CombatantState : std::int32_t { Alive = 10, Dead = 20 };

}  // namespace varnholt
