#pragma once
#include <type_traits>

#include "base/reactive/ReactiveExtensions.h"
#include "game/economy/StatisticsSavegame.h"

namespace varnholt {

// What the player has earned, spent and done since the first day.
class StatisticsPersistence {
 public:
  using Number = IReadOnlyReactiveProperty<double>;
  StatisticsPersistence(IDisposer& life, StatisticsSavegame& savegame) : _life(life), _savegame(savegame) {}

  const IReadOnlyReactiveProperty<std::int32_t>& AdsWatched() const { return _adsWatched; }
  const Number& GoldEarnedLifetime() const { return _goldEarned; }
  const Number& GoldSpentLifetime() const { return _goldSpent; }
  const Number& GemsEarnedLifetime() const { return _gemsEarned; }
  const Number& GemsSpentLifetime() const { return _gemsSpent; }
  const Number& EnergyEarnedLifetime() const { return _energyEarned; }
  const Number& EnergySpentLifetime() const { return _energySpent; }
  const Number& CaptainCashEarnedLifetime() const { return _captainCashEarned; }
  const Number& CaptainCashSpentLifetime() const { return _captainCashSpent; }
  const Number& BattlesFoughtLifetime() const { return _battlesFought; }
  const Number& BattlesReplayedLifetime() const { return _battlesReplayed; }
  const Number& SailTimesLifetime() const { return _sailedTimes; }

  void AddGoldEarnedLifetime(double amount) { Add(_goldEarned, amount); }
  void AddGoldSpentLifetime(double amount) { Add(_goldSpent, amount); }
  void AddGemsEarnedLifetime(double amount) { Add(_gemsEarned, amount); }
  void AddGemsSpentLifetime(double amount) { Add(_gemsSpent, amount); }
  void AddEnergyEarnedLifetime(double amount) { Add(_energyEarned, amount); }
  void AddEnergySpentLifetime(double amount) { Add(_energySpent, amount); }
  void AddCaptainCashEarnedLifetime(double amount) { Add(_captainCashEarned, amount); }
  void AddCaptainCashSpentLifetime(double amount) { Add(_captainCashSpent, amount); }
  void IncreaseAdWatchedCount() { Add(_adsWatched, 1); }
  void IncrementBattlesFought() { Add(_battlesFought, 1); }
  void IncrementBattlesReplayed() { Add(_battlesReplayed, 1); }
  void IncrementSailTimes() { Add(_sailedTimes, 1); }

 private:
  template <class T>
  static void Add(const ReactiveProperty<T>& counter, std::type_identity_t<T> amount) {
    counter.Set(counter.Value() + amount);
  }
  template <class T>
  ReactiveProperty<T> Of(T& stored) {
    return Remembered(_life, stored);
  }

  IDisposer& _life;
  StatisticsSavegame& _savegame;
  ReactiveProperty<std::int32_t> _adsWatched = Of(_savegame.AdsWatched);
  ReactiveProperty<double> _goldEarned = Of(_savegame.GoldEarnedLifetime),
                           _goldSpent = Of(_savegame.GoldSpentLifetime),
                           _gemsEarned = Of(_savegame.GemsEarnedLifetime),
                           _gemsSpent = Of(_savegame.GemsSpentLifetime),
                           _energyEarned = Of(_savegame.EnergyEarnedLifetime),
                           _energySpent = Of(_savegame.EnergySpentLifetime),
                           _captainCashEarned = Of(_savegame.CaptainsCashEarnedLifetime),
                           _captainCashSpent = Of(_savegame.CaptainsCashSpentLifetime),
                           _battlesFought = Of(_savegame.BattlesFoughtLifetime),
                           _battlesReplayed = Of(_savegame.BattlesReplayedLifetime),
                           _sailedTimes = Of(_savegame.SailedTimesLifetime);
};

}  // namespace varnholt
