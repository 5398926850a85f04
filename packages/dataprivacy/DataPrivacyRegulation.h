#pragma once
#include <cstdint>

#include "base/text/EnumHelper.h"

namespace varnholt {

// The law under which the player was asked.
enum class DataPrivacyRegulation : std::int32_t { None = 0, GDPR = 1, CCPA = 2, COPPA = 3, TCF = 4 };

template <>
inline constexpr EnumName<DataPrivacyRegulation> enumNames<DataPrivacyRegulation>[] = {
    {DataPrivacyRegulation::None, "None"},
    {DataPrivacyRegulation::GDPR, "GDPR"},
    {DataPrivacyRegulation::CCPA, "CCPA"},
    {DataPrivacyRegulation::COPPA, "COPPA"},
    {DataPrivacyRegulation::TCF, "TCF"}};

}  // namespace varnholt
