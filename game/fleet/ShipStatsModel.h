#pragma once
#include "game/captains/CaptainsOnBoard.h"
#include "game/fleet/ShipLevelModel.h"

namespace varnholt {

// What a ship can do now with the captain on board, and what the next level adds: nothing at the last one.
class ShipStatsModel {
 public:
  ShipStatsModel(const ShipPersistence& ship, const ShipLevelModel& level, const ShipsData& ships,
                 const CaptainsOnBoard& captains)
      : _ship(ship), _level(level), _ships(ships), _captains(captains) {}

  double BaseSailTime() const { return _ships.GetSailTimeDuration(Type(), 1); }  // seconds
  double CurrentSailTime() const { return SailTime(Now()); }
  double NextSailTime() const { return SailTime(Next()); }
  double CurrentCapacity() const { return Capacity(Now()); }
  double CapacityIncrease() const { return Capacity(Next()) - Capacity(Now()); }
  double CurrentSpeed() const { return Speed(Now()); }
  double SpeedIncrease() const { return Speed(Next()) - Speed(Now()); }
  double LootPerSecond() const { return CurrentCapacity() / CurrentSailTime(); }
  double LootPerSecondIncrease() const { return Capacity(Next()) / NextSailTime() - LootPerSecond(); }

  // In battle, where the captain has tasks of another kind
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
  double Capacity(std::int32_t level) const {
    return _ships.GetCapacity(Type(), level) * _captains.CapacityMultiplier(_ship.Id());
  }
  double Speed(std::int32_t level) const {
    return _ships.GetSpeedPerCent(Type(), level) * _captains.SpeedMultiplier(_ship.Id());
  }
  double SailTime(std::int32_t level) const {
    return _ships.GetSailTimeDuration(Type(), level) / _captains.SpeedMultiplier(_ship.Id());
  }

  const ShipPersistence& _ship;
  const ShipLevelModel& _level;
  const ShipsData& _ships;
  const CaptainsOnBoard& _captains;
};

}  // namespace varnholt
