#pragma once
#include <memory>
#include <vector>

#include "game/battle/combat/CombatantModel.h"

namespace varnholt {

// One side of a fight: its ships, and what they have together.
class BattleFleet {
 public:
  using Ship = std::shared_ptr<CombatantModel>;

  const std::vector<Ship>& Ships() const { return _ships; }  // in the order in which they joined
  void Add(Ship ship);
  void Remove(const CombatantModel& ship);

  const IReadOnlyReactiveProperty<double>& Life() const { return _life; }
  // These are counted when ships come and go, and when the fight begins.
  double FullLife() const { return _fullLife; }
  const IReadOnlyReactiveProperty<double>& Damage() const { return _damage; }
  const IReadOnlyReactiveProperty<double>& Dps() const { return _dps; }
  void Count();

 private:
  void CountLife();

  std::vector<Ship> _ships;
  double _fullLife = 0;
  ReactiveProperty<double> _life, _damage, _dps;
};

}  // namespace varnholt
