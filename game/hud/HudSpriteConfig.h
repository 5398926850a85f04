#pragma once
#include <array>
#include <cstdint>

namespace varnholt {

enum class ButtonColorsType : std::int32_t { Blue = 0, LightBlue = 1, Green = 2, Orange = 3, Red = 4 };

// Pictures of the interface that depend on what the player has. Both throw when there is none.
struct HudSpriteConfig {
  // For what comes in while nobody plays, by how often that time was extended.
  static const char* GetIdleCashIcon(std::int32_t count) {
    static constexpr std::array kIcons{"icon_night", "icon_night_1", "icon_night_2", "icon_night_3"};
    return kIcons.at(static_cast<std::size_t>(count));
  }
  static const char* GetButtonSprite(ButtonColorsType color) {
    static constexpr std::array kButtons{"button_neutral", "button_coin", "button_buy", "button_video",
                                         "button_stop"};
    return kButtons.at(static_cast<std::size_t>(color));
  }
};

}  // namespace varnholt
