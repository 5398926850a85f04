/*
 * Estimates the next battle as one number, by comparing summed health and damage per second of
 * both sides. Saga and Adventure each gather the ships that could fight, and Compare picks the
 * strongest of them. Only the adventure counts finds, wounds and losses, as the saga always starts
 * with whole ships.
 */
#include "game/daily/logbook/BattleForecast.h"

#include <algorithm>
#include <cmath>

namespace varnholt {

double BattleForecast::Saga() const {
  if (_around.SagaBattles.AllBattlesComplete().Value()) return 0;
  std::vector<Ship> fleet;
  for (const auto& ship : _around.Fleet.ShipPool()) fleet.push_back(Fit(*ship));
  return Compare(std::move(fleet), _around.SagaBattles, _around.SagaBattles.CurrentLevel().Value());
}

double BattleForecast::Adventure() const {
  using enum AdventureCollectibleStatType;
  // Yesterday's adventure ends as soon as the player comes back to the map: then all ships are whole again.
  const bool isNew = !_around.Adventure.IsOfToday();
  if (!isNew && _around.AdventureBattles.AllBattlesComplete().Value()) return 0;
  std::vector<Ship> fleet;
  for (const auto& ship : _around.Fleet.ShipPool()) {
    Ship fit = Fit(*ship);
    if (!isNew) {
      const auto& past = _around.Adventure.Combatants();
      const auto hers =
          std::ranges::find(past, ship->Id(), [](const auto& record) { return record->ShipId(); });
      // Finds scale the full health first, then the deviation is added in points: 1000 * 1.2 - 300
      // = 900. The other way round would give 840.
      fit.health *= _around.Finds.GetStatModifier(MaxHealth);
      // Faster reloading means more shots, so it scales damage per second as well.
      fit.damage *= _around.Finds.GetStatModifier(Damage) * _around.Finds.GetStatModifier(ReloadSpeed);
      if (hers != past.end()) fit.health += (*hers)->HealthDeviation().Value();
      // A sunk ship is left out before the choice, so the next strongest takes her place.
      if (hers != past.end() && (*hers)->IsDead().Value()) continue;
    }
    fleet.push_back(fit);
  }
  // A new adventure begins at level 1, whatever level the old one reached.
  return Compare(std::move(fleet), _around.AdventureBattles,
                 isNew ? 1 : _around.AdventureBattles.CurrentLevel().Value());
}

BattleForecast::Ship BattleForecast::Fit(const ShipPersistence& ship) const {
  const std::int32_t type = ship.ShipType(), level = ship.Level().Value();
  return {_around.ShipTable.GetBattlePower(type, level), _around.ShipTable.GetHealth(type, level),
          _around.ShipTable.GetDps(type, level)};
}

// A fleet with twice the health and twice the damage is twice as strong: hence the root of their product.
double BattleForecast::Compare(std::vector<Ship> fleet, const IBattleProvider& battles,
                               std::int32_t level) const {
  // Sorted before the cut, so that the weakest drop out. The power is that of type and level,
  // without finds or wounds.
  std::ranges::sort(fleet, std::ranges::greater(), &Ship::power);
  // Never grows the list: a small fleet isn't filled up with empty ships.
  fleet.resize(std::min(fleet.size(), static_cast<std::size_t>(battles.GetMaxPlayerShipAmount(level))));
  double health = 0, damage = 0, enemyHealth = 0, enemyDamage = 0;
  for (const Ship& ship : fleet) {
    health += ship.health;
    damage += ship.damage;
  }
  for (const EnemyShip& enemy : battles.GetEnemyShips(level)) {
    enemyHealth += _around.ShipTable.GetHealth(enemy.shipType, enemy.shipLevel, true);
    enemyDamage += _around.ShipTable.GetDps(enemy.shipType, enemy.shipLevel, true);
  }
  // 2000 health and 200 damage against 1000 and 100 give the root of 4, so 2. An empty fleet gives
  // 0. The enemies' sums must not be 0.
  return std::sqrt(health * damage / (enemyHealth * enemyDamage));
}

}  // namespace varnholt
