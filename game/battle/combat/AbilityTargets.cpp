#include "game/battle/combat/AbilityTargets.h"

#include <algorithm>
#include <fmt/format.h>
#include <stdexcept>

#include "base/collections/EnumerableExtensions.h"
#include "game/battle/combat/Fight.h"

namespace varnholt {

using enum CaptainAbilityType;

const AbilityTargets::Rule AbilityTargets::kRules[] = {
    {BoostAttackPermanently, From::Self},
    {DamageToAllEnemies, From::Enemies},
    {DamageToCurrentTarget, From::CurrentTarget},
    {DamageToEnemyWithLowestHealth, From::Enemies, Pick::LowestHealth},
    {DamageToEnemyWithHighestHealth, From::Enemies, Pick::HighestHealth},
    {DamageToEnemyWithHighestDPS, From::Enemies, Pick::HighestDps},
    {DamageOverTimeToAllEnemies, From::Enemies},
    {DamageOverTimeToCurrentTarget, From::CurrentTarget},
    {DamageOverTimeToEnemyWithLowestHealth, From::Enemies, Pick::LowestHealth},
    {DamageOverTimeToEnemyWithHighestHealth, From::Enemies, Pick::HighestHealth},
    {DamageOverTimeToEnemyWithHighestDPS, From::Enemies, Pick::HighestDps},
    {HealSelf, From::Self},
    {HealAllyWithLowestHealth, From::Allies, Pick::LowestHealth},
    {HealAllies, From::Allies},
    {HealAllyWithHighestDPS, From::Allies, Pick::HighestDps},
    {HealOverTimeSelf, From::Self},
    {HealOverTimeAllies, From::Allies},
    {HealOverTimeAllyWithHighestDPS, From::Allies, Pick::HighestDps},
    {DamageBuffSelf, From::Self},
    {DamageBuffAllies, From::Allies},
    {DamageBuffAllyWithHighestDPS, From::Allies, Pick::HighestDps},
    {DefenceBuffSelf, From::Self},
    {DefenceBuffAllies, From::Allies},
    {DefenceBuffAllyWithHighestDPS, From::Allies, Pick::HighestDps},
    {DefenceBuffAllyWithHighestHealth, From::Allies, Pick::HighestHealth},
    {DamageDeBuffCurrentTarget, From::CurrentTarget},
    {DamageDeBuffAllEnemies, From::Enemies},
    {DamageDeBuffEnemyWithHighestDPS, From::Enemies, Pick::HighestDps},
    {DefenceDeBuffCurrentTarget, From::CurrentTarget},
    {DefenceDeBuffAllEnemies, From::Enemies},
    {DefenceDeBuffEnemyWithHighestDPS, From::Enemies, Pick::HighestDps},
    {DefenceDeBuffEnemyWithHighestHealth, From::Enemies, Pick::HighestHealth},
};

AbilityTargets::AbilityTargets(CaptainAbilityType ability, CombatantModel& self, const Fight& fight)
    : _self(self), _fight(fight) {
  const auto* const rule = std::ranges::find(kRules, ability, &Rule::ability);
  if (rule == std::end(kRules))
    throw std::out_of_range(fmt::format("{} is not supported for battle targeting strategy creation",
                                        static_cast<std::int32_t>(ability)));
  _from = rule->from;
  _pick = rule->pick;
}

std::vector<CombatantModel*> AbilityTargets::GetTargets() const {
  if (_from == From::Self) return {&_self};
  if (_from == From::CurrentTarget) {
    if (CombatantModel* const target = _self.GetCurrentTarget()) return {target};
    throw std::logic_error("Tried to target Ability to combatants target when there was none");
  }
  const BattleFleet& fleet = _from == From::Allies ? _fight.AlliesOf(_self) : _fight.OpponentsOf(_self);
  std::vector<CombatantModel*> living;
  for (const auto& ship : fleet.Ships())
    if (ship->IsAlive()) living.push_back(ship.get());
  const auto health = [](const CombatantModel* ship) { return ship->Health().Value(); };
  const auto dps = [](const CombatantModel* ship) { return ship->Dps().Value(); };
  switch (_pick) {
    case Pick::LowestHealth:
      return {MinObj(living, health)};
    case Pick::HighestHealth:
      return {MaxObj(living, health)};
    case Pick::HighestDps:
      return {MaxObj(living, dps)};
    default:
      return living;
  }
}

}  // namespace varnholt
