#pragma once
#include "game/fleet/FleetProductionModel.h"

namespace varnholt {

// What the fleet goes on earning in a second while nobody plays.
class IdleCashPerSecondProvider {
 public:
  static constexpr double kIdleFactor = 0.1;  // trips that begin while nobody plays pay this share

  IdleCashPerSecondProvider(IDisposer& life, const FleetProductionModel& production)
      : _boosted(Idle(life, production.Production())), _plain(Idle(life, production.BaseProduction())) {}

  const IReadOnlyReactiveProperty<double>& IdleCashPerSecond() const { return _boosted; }
  const IReadOnlyReactiveProperty<double>& UnBoostedIdleCashPerSecond() const { return _plain; }

 private:
  static IReadOnlyReactiveProperty<double> Idle(IDisposer& life, const Observable<double>& production) {
    return ToProperty(production.Select([](double cash) { return cash * kIdleFactor; }), life);
  }
  IReadOnlyReactiveProperty<double> _boosted, _plain;
};

}  // namespace varnholt
