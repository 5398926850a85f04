#pragma once
#include <cstdint>
#include <stdexcept>

#include "base/text/EnumHelper.h"

namespace varnholt {

// What grows with a level and with bonuses.
enum class StatType : std::int32_t { TotalCashPerSec = 0 };
template <>
inline constexpr EnumName<StatType> enumNames<StatType>[] = {{StatType::TotalCashPerSec, "TotalCashPerSec"}};

// How such a value is to be read.
enum class StatValueType : std::int32_t { Default = 0, Velocity = 1, Duration = 2 };

inline StatValueType GetValueType(StatType stat) {
  if (stat == StatType::TotalCashPerSec) return StatValueType::Velocity;
  throw std::out_of_range("stat");
}

}  // namespace varnholt
