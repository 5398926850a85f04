#pragma once
#include <cstdint>

namespace varnholt {

enum class CurrencyType : std::int32_t { Gold = 0, SuperCash = 1, Energy = 2, CaptainCash = 3 };

}  // namespace varnholt
