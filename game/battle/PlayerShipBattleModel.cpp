#include "game/battle/PlayerShipBattleModel.h"

#include <algorithm>

namespace varnholt {

PlayerShipBattleModel::PlayerShipBattleModel(const ShipPersistence& savedShip, std::int32_t slot,
                                             IDisposer& life, const Surroundings& around)
    : _life(life),
      _around(around),
      _id(savedShip.Id()),
      _combatant(around.Fight.Add(
          {.ShipType = savedShip.ShipType(), .ShipLevel = savedShip.Level().Value(), .Slot = slot},
          around.Stats)) {
  around.Assignments.ObserveShipCaptainChanges(_id).StartWith({}).Subscribe(life, [this] {
    _combatant.SetCaptain(Captain());
    if (IsAdventure()) BringDamage();
  });
}

std::optional<CombatantCaptainDto> PlayerShipBattleModel::Captain() const {
  const auto id = _around.Assignments.GetAssignedCaptain(_id);
  if (!id) return {};
  const CaptainModel& captain = _around.Captains.GetCaptain(*id);
  return CombatantCaptainDto{*id, captain.Stars().Value(), captain.Level().Value()};
}

void PlayerShipBattleModel::BringDamage() {
  const AdventureCombatantPersistence& past = _around.AdventureFleet.GetCombatantPersistence(_id);
  if (past.IsDead().Value()) {
    _combatant.SetState(CombatantState::Dead);
    _combatant.SetHealth(0);
  } else {
    SetDeviation(past.HealthDeviation().Value());
  }
}

// A ship that is afloat has some health left, even if her full health has shrunk since the last battle.
void PlayerShipBattleModel::SetDeviation(double deviation) {
  constexpr double kLeast = 1e-3;
  const double full = _combatant.FullHealth();
  _combatant.SetHealth(std::max(full + deviation, full * kLeast));
}

void PlayerShipBattleModel::PersistHealth() {
  if (!IsAdventure()) return;
  const bool isDead = !_combatant.IsAlive();
  const auto deviation = static_cast<float>(_combatant.Health().Value() - _combatant.FullHealth());
  _around.AdventureFleet.PersistHealthDeviation(_id, deviation, isDead);
  if (isDead || !_around.Fight.IsOver()) return;
  // What the player finds now may mend her.
  _around.AdventureFleet.GetCombatantPersistence(_id).HealthDeviation().Skip(1).Subscribe(
      _life, [this](double left) { SetDeviation(left); });
}

}  // namespace varnholt
