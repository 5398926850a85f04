#include "game/battle/adventure/AdventureBattleCombatantsPool.h"

#include <algorithm>

#include "base/random/Random.h"

namespace varnholt {

AdventureCombatantPersistence& AdventureBattleCombatantsPool::GetCombatantPersistence(
    const std::string& shipId) {
  const auto& known = _adventure.Combatants();
  const auto combatant =
      std::ranges::find_if(known, [&shipId](const auto& ship) { return ship->ShipId() == shipId; });
  return combatant == known.end() ? _adventure.AddCombatant(shipId) : **combatant;
}

void AdventureBattleCombatantsPool::PersistHealthDeviation(const std::string& shipId, double deviation,
                                                           bool isDead) {
  AdventureCombatantPersistence& combatant = GetCombatantPersistence(shipId);
  combatant.UpdateHealthDeviation(deviation);
  if (isDead) combatant.SetIsDead();
}

void AdventureBattleCombatantsPool::HealAllShipsPercentageOnBaseValue(double percent) {
  for (const auto& combatant : _adventure.Combatants().Items()) {
    const ShipPersistence* const ship = _fleet.GetShipPersistence(combatant->ShipId());
    if (!ship || combatant->IsDead().Value()) continue;
    const double healed = _shipTable.GetHealth(ship->ShipType(), ship->Level().Value()) * percent;
    combatant->UpdateHealthDeviation(std::min(healed + combatant->HealthDeviation().Value(), 0.));
  }
}

void AdventureBattleCombatantsPool::ResurrectRandom() {
  std::vector<AdventureBattlePersistence::Combatant> dead = _adventure.Combatants().Items();
  std::erase_if(dead, [](const auto& combatant) { return !combatant->IsDead().Value(); });
  if (const auto risen = Random(dead, _luck)) (*risen)->Resurrect();
}

}  // namespace varnholt
