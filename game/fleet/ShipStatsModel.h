#pragma once
#include "game/fleet/ShipLevelModel.h"
#include "game/fleet/ShipPerformance.h"

namespace varnholt {

// What a ship can do now with the captain on board, and what the next level adds: nothing at the last one.
class ShipStatsModel {
 public:
  ShipStatsModel(const ShipPersistence& ship, const ShipLevelModel& level, const ShipsData& ships,
                 const ShipPerformance& performance)
      : _ship(ship), _level(level), _ships(ships), _performance(performance) {}

  double BaseSailTime() const { return _ships.GetSailTimeDuration(Type(), 1); }  // seconds
  double CurrentSailTime() const { return _performance.SailTime(_ship, Now()); }
  double NextSailTime() const { return _performance.SailTime(_ship, Next()); }
  double CurrentCapacity() const { return _performance.Capacity(_ship, Now()); }
  double CapacityIncrease() const { return _performance.Capacity(_ship, Next()) - CurrentCapacity(); }
  double CurrentSpeed() const { return _performance.Speed(_ship, Now()); }
  double SpeedIncrease() const { return _performance.Speed(_ship, Next()) - CurrentSpeed(); }
  double LootPerSecond() const { return _performance.LootPerSecond(_ship, Now()); }
  double LootPerSecondIncrease() const { return _performance.LootPerSecond(_ship, Next()) - LootPerSecond(); }

  // In battle, without what the captain does there
  double CurrentHealth() const { return _ships.GetHealth(Type(), Now()); }
  double HealthIncrease() const { return _ships.GetHealth(Type(), Next()) - CurrentHealth(); }
  double CurrentAttack() const { return _ships.GetDamage(Type(), Now()); }
  double AttackIncrease() const { return _ships.GetDamage(Type(), Next()) - CurrentAttack(); }
  double CurrentDamage() const { return _ships.GetDps(Type(), Now()); }
  double DamageIncrease() const { return _ships.GetDps(Type(), Next()) - CurrentDamage(); }
  double CurrentReload() const { return _ships.GetAttackFrequencyInSeconds(Type(), Now()); }
  double ReloadIncrease() const {
    return _ships.GetAttackFrequencyInSeconds(Type(), Next()) - CurrentReload();
  }

 private:
  std::int32_t Type() const { return _ship.ShipType(); }
  std::int32_t Now() const { return _level.Level().Value(); }
  std::int32_t Next() const { return _level.IsMaxLevel() ? Now() : Now() + 1; }

  const ShipPersistence& _ship;
  const ShipLevelModel& _level;
  const ShipsData& _ships;
  const ShipPerformance& _performance;
};

}  // namespace varnholt
