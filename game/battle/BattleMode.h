/*
 * Tells the two kinds of battle apart and gives each a text, which BattleAnalyticsModel writes
 * into its log through EnumHelper.
 */
#pragma once
#include <cstdint>

#include "base/text/EnumHelper.h"

namespace varnholt {

enum class BattleMode : std::int32_t { Saga = 0, Adventure = 1 };

// A new mode needs its pair here too.
template <>
inline constexpr EnumName<BattleMode> enumNames<BattleMode>[] = {{BattleMode::Saga, "Saga"},
                                                                 {BattleMode::Adventure, "Adventure"}};

}  // namespace varnholt
