#include "game/economy/CurrencyPersistence.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

CurrencyPersistence::CurrencyPersistence(IDisposer& life, double& stored, StatisticsPersistence& statistics,
                                         Counter earned, Counter spent, IMVPLogger& log, First first)
    : _amount(Remembered(life, stored)),
      _statistics(statistics),
      _earned(earned),
      _spent(spent),
      _log(log),
      _first(first) {}

Observable<bool> CurrencyPersistence::CanBuy(const Observable<double>& price) const {
  return CombineLatest(_amount, price, [](double amount, double asked) { return amount >= asked; })
      .DistinctUntilChanged();
}

void CurrencyPersistence::Add(double amount) {
  Change(amount, _earned, amount);
  if (amount < 0) _log.Error("Added with a negative amount.");
}

void CurrencyPersistence::Deduct(double amount) {
  Change(-amount, _spent, amount);
  if (amount < 0) _log.Error("Deducted with a negative amount");
}

void CurrencyPersistence::Change(double difference, Counter counter, double counted) {
  if (_first == First::Statistics) (_statistics.*counter)(counted);
  _amount.Set(_amount.Value() + difference);
  if (_first == First::Balance) (_statistics.*counter)(counted);
}

}  // namespace varnholt
