#pragma once
#include <cstdint>

namespace varnholt {

// What can be found after a battle of the adventure. It helps until the adventure ends.
enum class AdventureCollectibleType : std::int32_t {
  HealInstant = 1,
  HealAfterBattle = 2,  // after each one
  Resurrect = 3,
  DamageBoostAfterBattle = 4,  // these three grow with each battle,
  ReloadBoostAfterBattle = 5,
  MaxHealthBoostAfterBattle = 6,
  DamageBoostOnce = 7,  // and these stay as they are
  ReloadBoostOnce = 8,
  MaxHealthBoostOnce = 9
};

enum class AdventureCollectibleStatType : std::int32_t {
  MaxHealth = 1,
  Damage = 2,
  ReloadSpeed = 3,
  Heal = 4
};

constexpr bool Influences(AdventureCollectibleType type, AdventureCollectibleStatType stat) {
  using enum AdventureCollectibleType;
  switch (stat) {
    case AdventureCollectibleStatType::MaxHealth:
      return type == MaxHealthBoostAfterBattle || type == MaxHealthBoostOnce;
    case AdventureCollectibleStatType::Damage:
      return type == DamageBoostAfterBattle || type == DamageBoostOnce;
    case AdventureCollectibleStatType::ReloadSpeed:
      return type == ReloadBoostAfterBattle || type == ReloadBoostOnce;
    case AdventureCollectibleStatType::Heal:
      return type == HealAfterBattle;
  }
  return false;
}
constexpr bool GrowsWithBattles(AdventureCollectibleType type) {
  using enum AdventureCollectibleType;
  return type == DamageBoostAfterBattle || type == ReloadBoostAfterBattle ||
         type == MaxHealthBoostAfterBattle;
}
// These work once, when they are chosen, and do nothing afterwards.
constexpr bool HiddenInOverview(AdventureCollectibleType type) {
  return type == AdventureCollectibleType::HealInstant || type == AdventureCollectibleType::Resurrect;
}

}  // namespace varnholt
