#pragma once
#include "base/logging/IMVPLogger.h"
#include "base/reactive/CombineLatest.h"
#include "game/economy/CashSavegame.h"
#include "game/economy/StatisticsPersistence.h"

namespace varnholt {

// The gold in the chest. Whoever takes some asks first whether there is enough.
class CashPersistence {
 public:
  CashPersistence(IDisposer& life, CashSavegame& savegame, StatisticsPersistence& statistics, IMVPLogger& log)
      : _amount(GetReactivePersistence(life, savegame.Amount,
                                       [&savegame](double amount) { savegame.Amount = amount; })),
        _statistics(statistics),
        _log(log) {}

  const IReadOnlyReactiveProperty<double>& Amount() const { return _amount; }
  bool CanBuy(double price) const { return _amount.Value() >= price; }

  void Add(double amount) {
    _statistics.AddGoldEarnedLifetime(amount);
    _amount.Set(_amount.Value() + amount);
    if (amount < 0) _log.Error("Added with a negative amount.");
  }
  void Deduct(double amount) {
    _statistics.AddGoldSpentLifetime(amount);
    _amount.Set(_amount.Value() - amount);
    if (amount < 0) _log.Error("Deducted with a negative amount");
  }

 private:
  ReactiveProperty<double> _amount;
  StatisticsPersistence& _statistics;
  IMVPLogger& _log;
};

}  // namespace varnholt
