#pragma once
#include "base/reactive/Scheduler.h"
#include "game/economy/CurrencyPersistence.h"
#include "game/economy/EnergySavegame.h"

namespace varnholt {

// What battles cost. It grows back with time.
class EnergyPersistence final : public CurrencyPersistence {
 public:
  EnergyPersistence(IDisposer& life, EnergySavegame& savegame, StatisticsPersistence& statistics,
                    Scheduler& scheduler, IMVPLogger& log)
      : CurrencyPersistence(life, savegame.Amount, statistics,
                            &StatisticsPersistence::AddEnergyEarnedLifetime,
                            &StatisticsPersistence::AddEnergySpentLifetime, log, First::Balance),
        _scheduler(scheduler),
        _lastRecharged(GetReactivePersistence(
            life, savegame.LastRechargedTimeStamp.Time(),
            [&savegame](DateTime time) { savegame.LastRechargedTimeStamp.SetTime(time); })) {}

  const IReadOnlyReactiveProperty<DateTime>& LastRechargedTimestamp() const { return _lastRecharged; }
  void AddRecharge(double amount) {
    SetTimerNow();
    Add(amount);
  }
  void SetTimerNow() { _lastRecharged.Set(_scheduler.UtcNow()); }

 private:
  Scheduler& _scheduler;
  ReactiveProperty<DateTime> _lastRecharged;
};

}  // namespace varnholt
