#pragma once
#include <cstdint>

namespace varnholt {

// How large a ship is, and the dock that takes it.
enum class SizeType : std::int32_t { S = 1, M = 2, L = 3, XL = 4 };

}  // namespace varnholt
