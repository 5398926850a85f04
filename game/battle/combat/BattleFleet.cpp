#include "game/battle/combat/BattleFleet.h"

namespace varnholt {
namespace {

template <class F>
double Sum(const std::vector<BattleFleet::Ship>& ships, F value) {
  double sum = 0;
  for (const auto& ship : ships) sum += value(*ship);
  return sum;
}

}  // namespace

void BattleFleet::Add(Ship ship) {
  ship->Health().Skip(1).Subscribe(ship->Life(), [this] { CountLife(); });
  _ships.push_back(std::move(ship));
  Count();
}

void BattleFleet::Remove(const CombatantModel& ship) {
  std::erase_if(_ships, [&ship](const Ship& s) { return s.get() == &ship; });
  Count();
}

void BattleFleet::Count() {
  _fullLife = Sum(_ships, [](const CombatantModel& ship) { return ship.FullHealth(); });
  CountLife();
  _damage.Set(Sum(_ships, [](const CombatantModel& ship) { return ship.Damage().Value(); }));
  _dps.Set(Sum(_ships, [](const CombatantModel& ship) { return ship.Dps().Value(); }));
}

void BattleFleet::CountLife() {
  _life.Set(Sum(_ships, [](const CombatantModel& ship) { return ship.Health().Value(); }));
}

}  // namespace varnholt
