#pragma once
#include <functional>

#include "base/reactive/ReplaySubject.h"
#include "game/battle/combat/AbilityTargets.h"
#include "game/battle/combat/CombatantModel.h"

namespace varnholt {

// What a ship's captain can do once in a battle: at a press of his button, or by himself before it begins.
class BattleAbilityModel {
 public:
  BattleAbilityModel(IDisposer& life, CombatantModel& caster, Fight& fight);

  CaptainAbilityType AbilityType() const { return _type; }
  bool UsesAbilityButton() const { return _type != CaptainAbilityType::BoostAttackPermanently; }
  Observable<bool> CanActivate() const;  // not yet used, and the ship is afloat
  void Activate();
  const IReadOnlyReactiveProperty<bool>& WasActivated() const { return _wasActivated; }
  const Observable<Unit>& OnActivation() const { return _onActivation; }  // also told to who subscribes later

  // Some last for a while, at most until the battle ends.
  bool IsDurationBased() const { return varnholt::IsDurationBased(_type); }
  const IReadOnlyReactiveProperty<double>& TimeRemaining() const { return _timeRemaining; }  // seconds
  Observable<float> Progress() const;  // 0 when it begins, 1 at its end
  const Observable<Unit>& OnDeActivation() const { return _onDeActivation; }

 private:
  using Ships = std::vector<CombatantModel*>;
  void TakeEffect(const Ships& chosen);
  void BeginCountdown();
  void Modify(const Ships& chosen, void (CombatantModel::*by)(double));
  void EachTick(const Ships& chosen, std::function<void(CombatantModel&)> act);
  void End();

  IDisposer& _life;
  CombatantModel& _caster;
  Fight& _fight;
  const varnholt::CombatantCaptainDto _captain;
  const CaptainAbilityType _type;
  const double _value, _duration;
  const AbilityTargets _targets;

  ReactiveProperty<bool> _wasActivated;
  ReplaySubject<Unit> _onActivation;
  ReactiveProperty<double> _timeRemaining;
  Subject<Unit> _onDeActivation;
  CustomLifecycle _running;
};

}  // namespace varnholt
