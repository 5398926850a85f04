#pragma once
#include <cstdint>
#include <optional>

namespace varnholt {

// Who commands a ship in battle, as he was when he came aboard.
struct CombatantCaptainDto {
  std::int32_t CaptainId = 0, Stars = 0, Level = 0;
};

// A ship that takes her place in battle.
struct CombatantDto {
  std::int32_t ShipType = 0, ShipLevel = 0;
  std::int32_t Slot = 0;  // 1 to 5, opposite the enemy in the same one
  bool IsBoss = false;
  std::optional<varnholt::CombatantCaptainDto> CombatantCaptainDto = {};  // raiders have none
  bool IsEnemy = false;
};

}  // namespace varnholt
