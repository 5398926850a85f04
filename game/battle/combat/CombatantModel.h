#pragma once
#include <memory>

#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Subject.h"
#include "game/battle/IBattleShipStatsProvider.h"
#include "game/battle/combat/CombatantDto.h"
#include "game/battle/combat/CombatantState.h"
#include "game/fleet/captains/CaptainAbilityType.h"

namespace varnholt {

class BattleAbilityModel;
class Fight;

// A ship in battle, on either side: what she can take, how hard and how often she hits, whom she aims at, and
// what her captain can do once.
class CombatantModel {
 public:
  CombatantModel(Fight& fight, const CombatantDto& ship, const IBattleShipStatsProvider& stats);
  ~CombatantModel();

  std::int32_t Slot() const { return _ship.Slot; }
  std::int32_t ShipType() const { return _ship.ShipType; }
  std::int32_t ShipLevel() const { return _ship.ShipLevel; }
  bool IsBoss() const { return _ship.IsBoss; }
  bool IsEnemy() const { return _ship.IsEnemy; }
  IDisposer& Life() { return _life; }

  // What is left of her. Dead is told before her health is 0.
  const IReadOnlyReactiveProperty<CombatantState>& State() const { return _state; }
  bool IsAlive() const { return _state.Value() == CombatantState::Alive; }
  double FullHealth() const { return _fullHealth; }
  const IReadOnlyReactiveProperty<double>& Health() const { return _health; }
  Observable<float> HealthPercentage() const;  // 0 to 1
  // After her defence. Neither silent hits are told nor the one that sinks her.
  const Observable<double>& DamageTaken() const { return _damageTaken; }
  void TakeDamage(double damage, bool silent);
  void Heal(double value);  // never beyond full health; who has sunk stays sunk
  void SetHealth(double value) { _health.Set(value); }
  void SetState(CombatantState state);
  void ModifyDefence(double by) { _defence += by; }  // a share of each hit that does no harm

  // Her guns
  const IReadOnlyReactiveProperty<double>& Damage() const { return _damage; }  // of one shot
  double AttackFrequency() const { return _attackFrequency; }                  // seconds between two
  const IReadOnlyReactiveProperty<double>& Dps() const { return _dps; }        // damage a second
  const Observable<Unit>& ShotFired() const { return _shotFired; }
  void ModifyDamage(double by);       // adds so much to a shot,
  void SetDamage(double multiplier);  // or makes it so many times as strong
  // Whom the next shot would hit: the one opposite, or else the first of those who joined the fight. Null
  // when all have sunk.
  CombatantModel* GetCurrentTarget() const;
  void StartAttacking();  // with the first shot at once
  void StopAttacking();

  // Her captain, who can only change before the fight. A new one begins with her full health.
  void SetCaptain(const std::optional<varnholt::CombatantCaptainDto>& captain);
  const std::optional<varnholt::CombatantCaptainDto>& CombatantCaptainDto() const {
    return _ship.CombatantCaptainDto;
  }
  // Null when no captain is aboard who can do anything in battle.
  varnholt::BattleAbilityModel* BattleAbilityModel() const { return _ability.get(); }
  bool AbilityButtonUsage() const;  // whether the player chooses the moment
  void TriggerAbility();            // at a press of the button
  const Observable<CaptainAbilityType>& OnCastAbility() const { return _onCastAbility; }
  const Observable<CaptainAbilityType>& OnTargetOfAbility() const { return _onTargetOfAbility; }
  void SetAsTargetOfAbility(CaptainAbilityType ability) { _onTargetOfAbility.OnNext(ability); }

  // Who comes first where several act in the same moment: own ships by slot, then the enemies.
  std::int32_t Turn() const { return (IsEnemy() ? 100 : 0) + Slot(); }

 private:
  void Attack();
  void CountDamage();

  Fight& _fight;
  CombatantDto _ship;
  CustomLifecycle _life, _captainAboard;

  const double _fullHealth;
  double _defence = 0;
  ReactiveProperty<CombatantState> _state{CombatantState::Alive};
  ReactiveProperty<double> _health;
  Subject<double> _damageTaken;

  const double _attackFrequency, _baseDamage;
  double _addedDamage = 0, _damageMultiplier = 1;
  ReactiveProperty<double> _damage, _dps;
  Subject<Unit> _shotFired;
  Disposable _guns;

  std::unique_ptr<varnholt::BattleAbilityModel> _ability;
  Subject<CaptainAbilityType> _onCastAbility, _onTargetOfAbility;
};

}  // namespace varnholt
