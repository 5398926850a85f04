#pragma once
#include <string>

namespace varnholt {

// Icons for the middle of a text, as high as its letters.
struct InlineIcons {
  static std::string GetInLineSprite(const std::string& name) { return "<sprite name=\"" + name + "\">"; }

  static constexpr const char* Cash = R"(<sprite name="icon_coin">)";
  static constexpr const char* IdleCash = R"(<sprite name="icon_income">)";
  static constexpr const char* AdIcon = R"(<sprite name="icon_video">)";
  static constexpr const char* Health = R"(<sprite name="icon_heart">)";
  static constexpr const char* Attack = R"(<sprite name="icon_swords">)";
  static constexpr const char* Dps = R"(<sprite name="icon_cannonball">)";
  static constexpr const char* Reload = R"(<sprite name="icon_loop">)";
  static constexpr const char* Capacity = R"(<sprite name="icon_crate">)";
  static constexpr const char* MovementSpeed = R"(<sprite name="icon_speed">)";
  static constexpr const char* Production = R"(<sprite name="icon_income">)";
  static constexpr const char* SailTime = R"(<sprite name="icon_clock">)";
  static constexpr const char* SuperCash = R"(<sprite name="icon_gem">)";
  static constexpr const char* Energy = R"(<sprite name="icon_energy">)";
  static constexpr const char* ShipParts = R"(<sprite name="icon_parts">)";
  static constexpr const char* SmallChest = R"(<sprite name="parts_chest_3000">)";
  static constexpr const char* MediumChest = R"(<sprite name="parts_chest_3001">)";
  static constexpr const char* BigChest = R"(<sprite name="parts_chest_3002">)";
  static constexpr const char* Clock = R"(<sprite name="icon_clock">)";
  static constexpr const char* Forever = R"(<sprite name="icon_forever">)";
  static constexpr const char* StarEmpty = R"(<sprite name="icon_star_empty">)";
  static constexpr const char* StarFilled = R"(<sprite name="icon_star">)";
  static constexpr const char* CaptainCash = R"(<sprite name="icon_captain_coin">)";
  static constexpr const char* ArrowRight = R"(<sprite name="icon_right">)";
};

}  // namespace varnholt
