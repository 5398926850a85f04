#include "game/battle/combat/CombatantModel.h"

#include <algorithm>
#include <cmath>

#include "game/battle/combat/BattleAbilityModel.h"
#include "game/battle/combat/Fight.h"

namespace varnholt {

CombatantModel::CombatantModel(Fight& fight, const varnholt::CombatantDto& ship,
                               const IBattleShipStatsProvider& stats)
    : _fight(fight),
      _ship(ship),
      _life(fight.Life()),
      _captainAboard(Life()),
      _fullHealth(stats.GetHealth(ship.ShipType, ship.ShipLevel, ship.IsEnemy)),
      _health(_fullHealth),
      _attackFrequency(stats.GetAttackFrequencyInSeconds(ship.ShipType, ship.ShipLevel, ship.IsEnemy)),
      _baseDamage(stats.GetDamage(ship.ShipType, ship.ShipLevel, ship.IsEnemy)) {
  SetCaptain(ship.CombatantCaptainDto);
}

CombatantModel::~CombatantModel() = default;

void CombatantModel::SetCaptain(const std::optional<varnholt::CombatantCaptainDto>& captain) {
  _captainAboard.Reset();
  _ship.CombatantCaptainDto = captain;
  _ability.reset();
  _defence = _addedDamage = 0;
  _damageMultiplier = 1;
  CountDamage();
  _state.Set(CombatantState::Alive);
  _health.Set(_fullHealth);
  if (!captain || IsMapAbility(_fight.Captains().GetAbilityByCaptainId(captain->CaptainId))) return;
  _ability = std::make_unique<varnholt::BattleAbilityModel>(_captainAboard, *this, _fight);
  _ability->OnActivation().Subscribe(_captainAboard,
                                     [this] { _onCastAbility.OnNext(_ability->AbilityType()); });
}

bool CombatantModel::AbilityButtonUsage() const { return _ability && _ability->UsesAbilityButton(); }

void CombatantModel::TriggerAbility() {
  if (AbilityButtonUsage()) _ability->Activate();
}

Observable<float> CombatantModel::HealthPercentage() const {
  return _health.Select([full = _fullHealth](double health) { return static_cast<float>(health / full); });
}

void CombatantModel::TakeDamage(double damage, bool silent) {
  const double effective = (1 - _defence) * damage;
  if (_health.Value() - effective <= 0) {
    SetState(CombatantState::Dead);
    _health.Set(0);
    return;
  }
  _health.Set(_health.Value() - effective);
  if (!silent) _damageTaken.OnNext(effective);
}

void CombatantModel::Heal(double value) { _health.Set(std::min(_health.Value() + value, _fullHealth)); }

void CombatantModel::SetState(CombatantState state) {
  _state.Set(state);
  if (state == CombatantState::Dead) StopAttacking();
}

void CombatantModel::ModifyDamage(double by) {
  _addedDamage += by;
  CountDamage();
}

void CombatantModel::SetDamage(double multiplier) {
  _damageMultiplier *= multiplier;
  CountDamage();
}

void CombatantModel::CountDamage() {
  _damage.Set((_baseDamage + _addedDamage) * _damageMultiplier);
  _dps.Set(_damage.Value() / _attackFrequency);
}

CombatantModel* CombatantModel::GetCurrentTarget() const {
  CombatantModel* first = nullptr;
  for (const auto& ship : _fight.OpponentsOf(*this).Ships()) {
    if (!ship->IsAlive()) continue;
    if (ship->Slot() == Slot()) return ship.get();
    if (!first) first = ship.get();
  }
  return first;
}

void CombatantModel::StartAttacking() {
  const std::int64_t period = std::llround(_attackFrequency * 1000);
  _guns = _fight.Time().Every(
      _life, period, period, [this] { Attack(); }, Turn());
  Attack();
}

void CombatantModel::StopAttacking() {
  if (_guns) _guns->Dispose();
}

void CombatantModel::Attack() {
  CombatantModel* const target = GetCurrentTarget();
  if (!target) return;
  _shotFired.OnNext();
  target->TakeDamage(_damage.Value(), false);
}

}  // namespace varnholt
