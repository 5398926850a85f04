#pragma once
#include "base/reactive/ReactiveExtensions.h"
#include "game/economy/StatisticsSavegame.h"

namespace varnholt {

// What the player has earned, spent and done since the first day.
class StatisticsPersistence {
 public:
  StatisticsPersistence(IDisposer& life, StatisticsSavegame& savegame)
      : _goldEarned(Counter(life, savegame.GoldEarnedLifetime)),
        _goldSpent(Counter(life, savegame.GoldSpentLifetime)),
        _sailedTimes(Counter(life, savegame.SailedTimesLifetime)) {}

  const IReadOnlyReactiveProperty<double>& GoldEarnedLifetime() const { return _goldEarned; }
  const IReadOnlyReactiveProperty<double>& GoldSpentLifetime() const { return _goldSpent; }
  const IReadOnlyReactiveProperty<double>& SailTimesLifetime() const { return _sailedTimes; }
  void AddGoldEarnedLifetime(double amount) { _goldEarned.Set(_goldEarned.Value() + amount); }
  void AddGoldSpentLifetime(double amount) { _goldSpent.Set(_goldSpent.Value() + amount); }
  void IncrementSailTimes() { _sailedTimes.Set(_sailedTimes.Value() + 1); }

 private:
  static ReactiveProperty<double> Counter(IDisposer& life, double& stored) {
    return GetReactivePersistence(life, stored, [&stored](double value) { stored = value; });
  }
  ReactiveProperty<double> _goldEarned, _goldSpent, _sailedTimes;
};

}  // namespace varnholt
