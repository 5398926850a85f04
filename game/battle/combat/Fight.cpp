#include "game/battle/combat/Fight.h"

#include <algorithm>

#include "base/container/OwnLife.h"

namespace varnholt {

CombatantModel& Fight::Add(const CombatantDto& ship, const IBattleShipStatsProvider& stats) {
  // Whoever listens to her may take her out of the fight: she is deleted only after that callback.
  const auto combatant = Owned(new CombatantModel(*this, ship, stats), nullptr,
                               [](void* gone) { delete static_cast<CombatantModel*>(gone); });
  (ship.IsEnemy ? _enemy : _player).Add(combatant);
  return *combatant;
}

void Fight::Remove(const CombatantModel& ship) { (ship.IsEnemy() ? _enemy : _player).Remove(ship); }

void Fight::Start() {
  _hasBegun = true;
  _player.Count();
  _battleStarted.OnNext();
  for (const BattleFleet* fleet : {&_player, &_enemy})
    fleet->Life().Subscribe(_life, [this](double life) {
      if (life <= 0) Finish();
    });
  _time.NextFrame(_life, [this] {
    std::vector<CombatantModel*> ships;
    for (const BattleFleet* fleet : {&_player, &_enemy})
      for (const auto& ship : fleet->Ships()) ships.push_back(ship.get());
    std::ranges::sort(ships, {}, &CombatantModel::Turn);
    for (CombatantModel* ship : ships)
      if (!_isOver && ship->IsAlive()) ship->StartAttacking();
  });
}

void Fight::Finish() {
  if (std::exchange(_isOver, true)) return;
  for (const BattleFleet* fleet : {&_player, &_enemy})
    for (const auto& ship : fleet->Ships()) ship->StopAttacking();
  _battleFinished.OnNext();
}

}  // namespace varnholt
