#pragma once
#include "base/container/IInitializable.h"
#include "base/time/SyncedCountdownTimer.h"
#include "game/balance/EnergyConfig.h"
#include "game/economy/EnergyPersistence.h"

namespace varnholt {

// Energy grows back, also while nobody plays, but never beyond its cap. What was bought or won beyond it
// stays.
class EnergyModel final : public IInitializable {
 public:
  EnergyModel(IDisposer& life, EnergyPersistence& energy, const EnergyConfig& energyRules,
              const IDispatcher& dispatcher, Scheduler& time);
  void Initialize() override;

  const IReadOnlyReactiveProperty<std::int64_t>& SecondsTillNextRecharge() const {
    return _countdown.SecondsLeft();  // it means nothing while there is MaxEnergy
  }
  const IReadOnlyReactiveProperty<bool>& MaxEnergy() const { return _maxEnergy; }

 private:
  bool IsFull(double amount) const { return amount >= _energyRules.CapAmount; }
  std::int64_t Elapsed() const;  // seconds since some grew, or could have begun to
  void GrowWhileAway();
  void Grow(double amount);
  void AwaitNext();

  IDisposer& _life;
  EnergyPersistence& _energy;
  const EnergyConfig& _energyRules;
  const IDispatcher& _dispatcher;
  Scheduler& _time;
  const IReadOnlyReactiveProperty<bool> _maxEnergy;
  SyncedCountdownTimer _countdown;
  CustomLifecycle _growing;
};

}  // namespace varnholt
