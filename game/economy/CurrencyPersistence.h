#pragma once
#include "base/logging/IMVPLogger.h"
#include "game/economy/StatisticsPersistence.h"

namespace varnholt {

// How much the player has of one currency. Whoever takes some asks first whether there is enough.
class CurrencyPersistence {
 public:
  using Balance = IReadOnlyReactiveProperty<double>;

  const Balance& Amount() const { return _amount; }
  bool CanBuy(double price) const { return _amount.Value() >= price; }
  // Whether there is enough, now and whenever the balance or the price changes the answer.
  Observable<bool> CanBuy(const Observable<double>& price) const;

  void Add(double amount);
  void Deduct(double amount);
  // For testers: nothing was earned or spent.
  void CheatSetAmount(double amount) { _amount.Set(amount); }

 protected:
  using Counter = void (StatisticsPersistence::*)(double amount);
  // Which is heard of first: a new balance, or what was earned and spent of it in all.
  enum class First { Statistics, Balance };

  CurrencyPersistence(IDisposer& life, double& stored, StatisticsPersistence& statistics, Counter earned,
                      Counter spent, IMVPLogger& log, First first = First::Statistics);

 private:
  void Change(double difference, Counter counter, double counted);

  ReactiveProperty<double> _amount;
  StatisticsPersistence& _statistics;
  const Counter _earned, _spent;
  IMVPLogger& _log;
  const First _first;
};

}  // namespace varnholt
