#pragma once
#include "base/reactive/ReactiveExtensions.h"
#include "game/battle/adventure/AdventureCombatantSavegame.h"

namespace varnholt {

// How one of the player's ships has come through the adventure.
class AdventureCombatantPersistence {
 public:
  AdventureCombatantPersistence(IDisposer& life, AdventureCombatantSavegame& record)
      : _shipId(record.ShipId),
        _healthDeviation(Remembered(life, record.HealthDeviation)),
        _isDead(Remembered(life, record.IsDead)) {}

  const std::string& ShipId() const { return _shipId; }
  // What she lacks to full health: 0 or less.
  const IReadOnlyReactiveProperty<double>& HealthDeviation() const { return _healthDeviation; }
  void UpdateHealthDeviation(double newValue) { _healthDeviation.Set(newValue); }
  const IReadOnlyReactiveProperty<bool>& IsDead() const { return _isDead; }
  void SetIsDead() { _isDead.Set(true); }
  void Resurrect() {
    _isDead.Set(false);
    _healthDeviation.Set(0);
  }

 private:
  const std::string _shipId;
  ReactiveProperty<double> _healthDeviation;
  ReactiveProperty<bool> _isDead;
};

}  // namespace varnholt
