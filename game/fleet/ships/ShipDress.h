#pragma once
#include <array>
#include <cstdint>
#include <optional>

#include "engine/render/Color.h"

namespace varnholt {

// Every fifth level shows: she hoists a new flag, and five levels later she gets new sails, or new paint.
struct ShipDress {
  std::optional<Color> Flag, Trim;  // without one it is as she was built

  bool operator==(const ShipDress&) const = default;

  static constexpr std::int32_t kLevels = 5;
  static constexpr ShipDress At(std::int32_t level) {
    constexpr std::array kColors{0x9B5DE5, 0xFF7FB0, 0x2FB8A6, 0xFFC93C, 0x3E9BDC,
                                 0xF0654A, 0x5DBB46, 0xFFA62B, 0x27406E, 0xFFD84D};
    const auto color = [&](std::int32_t step) -> std::optional<Color> {
      if (step < 0) return {};
      return Color::Rgb(static_cast<std::uint32_t>(kColors[static_cast<std::size_t>(step) % kColors.size()]));
    };
    const std::int32_t step = level / kLevels;
    return {color((step + 1) / 2 - 1), color(step / 2 - 1)};
  }
};

}  // namespace varnholt
