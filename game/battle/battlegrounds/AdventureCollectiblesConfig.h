#pragma once
#include <stdexcept>
#include <string>

#include "engine/render/Color.h"
#include "game/battle/adventure/AdventureCollectibleType.h"

namespace varnholt {

// How the adventure's finds look: what they do stands on a tile, and their frame tells how good they are.
class AdventureCollectiblesConfig {
 public:
  struct Look {
    const char* Icon;
    Color Ground;
    const char* Term;
  };
  static const Look& GetLook(AdventureCollectibleType type) {
    using enum AdventureCollectibleType;
    static constexpr Color kMend = Color::Rgb(0xA2E285), kDamage = Color::Rgb(0xFF9F8A),
                           kReload = Color::Rgb(0xFFB765), kHull = Color::Rgb(0x84BEFF);
    static constexpr Look kLooks[]{{"power_mend", kMend, "CollectibleHealInstant"},
                                   {"power_mend_each", kMend, "CollectibleHealAfterBattle"},
                                   {},
                                   {"power_damage_each", kDamage, "CollectibleDamageBoostAfterBattle"},
                                   {"power_reload_each", kReload, "CollectibleReloadBoostAfterBattle"},
                                   {"power_hull_each", kHull, "CollectibleMaxHealthBoostAfterBattle"},
                                   {"power_damage", kDamage, "CollectibleDamageBoostOnce"},
                                   {"power_reload", kReload, "CollectibleReloadBoostOnce"},
                                   {"power_hull", kHull, "CollectibleMaxHealthBoostOnce"}};
    const auto index = static_cast<std::size_t>(type) - 1;
    if (index >= std::size(kLooks) || !kLooks[index].Icon) throw std::out_of_range("type");
    return kLooks[index];
  }
  static Color GetAdventureCollectibleGradeColor(std::int32_t tier) {
    static constexpr Color kTiers[]{Color::Rgb(0xF0A468), Color::Rgb(0xDCE8FA), Color::Rgb(0xFFD04A)};
    const auto index = static_cast<std::size_t>(tier - 1);
    if (index >= std::size(kTiers)) throw std::out_of_range("tier");
    return kTiers[index];
  }
};

}  // namespace varnholt
