/*
 * Answers what a ship does at its present level and how much one more level would change it. Trade
 * figures go through ShipPerformance and so include the captain; battle figures come straight from
 * the table. Nothing is stored, so each call reflects the level and captain of that moment, but
 * nobody is told when they change.
 */
#pragma once
#include "game/fleet/ShipLevelModel.h"
#include "game/fleet/ShipPerformance.h"

namespace varnholt {

// What a ship can do now with the captain on board, and what the next level adds: nothing at the last one.
class ShipStatsModel {
 public:
  ShipStatsModel(const ShipPersistence& savedShip, const ShipLevelModel& shipLevel,
                 const ShipsData& shipTable, const ShipPerformance& performance)
      : _savedShip(savedShip), _shipLevel(shipLevel), _shipTable(shipTable), _performance(performance) {}

  // The table's time at level 1, with no captain counted, unlike the two below.
  double BaseSailTime() const { return _shipTable.GetSailTimeDuration(Type(), 1); }  // seconds
  double CurrentSailTime() const { return _performance.SailTime(_savedShip, Now()); }
  double NextSailTime() const { return _performance.SailTime(_savedShip, Next()); }
  double CurrentCapacity() const { return _performance.Capacity(_savedShip, Now()); }
  // The captain counts in both terms: 100 growing to 120 with a multiplier of 1.5 gives 180 - 150
  // = 30.
  double CapacityIncrease() const { return _performance.Capacity(_savedShip, Next()) - CurrentCapacity(); }
  double CurrentSpeed() const { return _performance.Speed(_savedShip, Now()); }
  double SpeedIncrease() const { return _performance.Speed(_savedShip, Next()) - CurrentSpeed(); }
  double LootPerSecond() const { return _performance.LootPerSecond(_savedShip, Now()); }
  // Load and time both change with the level: 100 in 20 s is 5 a second, 120 in 16 s is 7.5, so
  // the increase is 2.5.
  double LootPerSecondIncrease() const {
    return _performance.LootPerSecond(_savedShip, Next()) - LootPerSecond();
  }

  // In battle, without what the captain does there
  double CurrentHealth() const { return _shipTable.GetHealth(Type(), Now()); }
  double HealthIncrease() const { return _shipTable.GetHealth(Type(), Next()) - CurrentHealth(); }
  double CurrentAttack() const { return _shipTable.GetDamage(Type(), Now()); }
  double AttackIncrease() const { return _shipTable.GetDamage(Type(), Next()) - CurrentAttack(); }
  double CurrentDamage() const { return _shipTable.GetDps(Type(), Now()); }
  double DamageIncrease() const { return _shipTable.GetDps(Type(), Next()) - CurrentDamage(); }
  double CurrentReload() const { return _shipTable.GetAttackFrequencyInSeconds(Type(), Now()); }
  // In seconds, so a quicker reload gives a negative figure: from 2 to 1.8 is -0.2.
  double ReloadIncrease() const {
    return _shipTable.GetAttackFrequencyInSeconds(Type(), Next()) - CurrentReload();
  }

 private:
  std::int32_t Type() const { return _savedShip.ShipType(); }
  std::int32_t Now() const { return _shipLevel.Level().Value(); }
  // Stays at the present level when it is the last, which makes every increase 0 and never asks
  // the table for a row above it.
  std::int32_t Next() const { return _shipLevel.IsMaxLevel() ? Now() : Now() + 1; }

  const ShipPersistence& _savedShip;
  const ShipLevelModel& _shipLevel;
  const ShipsData& _shipTable;
  const ShipPerformance& _performance;
};

}  // namespace varnholt
