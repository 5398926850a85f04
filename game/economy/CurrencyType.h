#pragma once
#include <cstdint>

#include "base/text/EnumHelper.h"

namespace varnholt {

enum class CurrencyType : std::int32_t { Gold = 0, SuperCash = 1, Energy = 2, CaptainCash = 3 };
template <>
inline constexpr EnumName<CurrencyType> enumNames<CurrencyType>[] = {
    {CurrencyType::Gold, "Gold"},
    {CurrencyType::SuperCash, "SuperCash"},
    {CurrencyType::Energy, "Energy"},
    {CurrencyType::CaptainCash, "CaptainCash"}};

}  // namespace varnholt
