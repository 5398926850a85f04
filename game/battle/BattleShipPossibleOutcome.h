#pragma once
#include <cstdint>

namespace varnholt {

// How a fight would probably end, judged only by the health of both fleets and their damage a second.
enum class BattleShipPossibleOutcome : std::int32_t { NoBattle = 0, Loose = 1, Neutral = 2, Win = 3 };

}  // namespace varnholt
