#pragma once
#include <cstdint>

namespace varnholt {

// What a captain is good at. The thousands tell damage, healing, and better or worse damage and defence; a
// one in the hundreds spreads it over time.
enum class CaptainAbilityType : std::int32_t {
  MapAbilityCapacityIncrease = 1,
  MapAbilitySpeedIncrease = 2,
  BoostAttackPermanently = 101,
  DamageToAllEnemies = 1001,
  DamageToCurrentTarget = 1002,
  DamageToEnemyWithLowestHealth = 1003,
  DamageToEnemyWithHighestHealth = 1004,
  DamageToEnemyWithHighestDPS = 1005,
  DamageOverTimeToAllEnemies = 1101,
  DamageOverTimeToCurrentTarget = 1102,
  DamageOverTimeToEnemyWithLowestHealth = 1103,
  DamageOverTimeToEnemyWithHighestHealth = 1104,
  DamageOverTimeToEnemyWithHighestDPS = 1105,
  HealSelf = 2001,
  HealAllyWithLowestHealth = 2002,
  HealAllies = 2003,
  HealAllyWithHighestDPS = 2004,
  HealOverTimeSelf = 2101,
  HealOverTimeAllies = 2102,
  HealOverTimeAllyWithHighestDPS = 2103,
  DamageBuffSelf = 3001,
  DamageBuffAllies = 3002,
  DamageBuffAllyWithHighestDPS = 3003,
  DefenceBuffSelf = 4001,
  DefenceBuffAllies = 4002,
  DefenceBuffAllyWithHighestDPS = 4003,
  DefenceBuffAllyWithHighestHealth = 4004,
  DamageDeBuffCurrentTarget = 5001,
  DamageDeBuffAllEnemies = 5002,
  DamageDeBuffEnemyWithHighestDPS = 5003,
  DefenceDeBuffCurrentTarget = 6001,
  DefenceDeBuffAllEnemies = 6002,
  DefenceDeBuffEnemyWithHighestDPS = 6003,
  DefenceDeBuffEnemyWithHighestHealth = 6004,
};

// Helps the ship on its trips, not in battle.
constexpr bool IsMapAbility(CaptainAbilityType ability) {
  return ability == CaptainAbilityType::MapAbilityCapacityIncrease ||
         ability == CaptainAbilityType::MapAbilitySpeedIncrease;
}
constexpr bool IsBattleAbility(CaptainAbilityType ability) { return !IsMapAbility(ability); }
constexpr bool IsDurationBased(CaptainAbilityType ability) {
  const auto number = static_cast<std::int32_t>(ability);
  return number >= 3000 || (number >= 1000 && number % 1000 > 100);
}

}  // namespace varnholt
