#pragma once
#include "game/fleet/ShipLevelModel.h"

namespace varnholt {

// What a ship can do now, and what the next level adds.
class ShipStatsModel {
 public:
  ShipStatsModel(const ShipPersistence& ship, const ShipLevelModel& level, const ShipsData& ships)
      : _ship(ship), _level(level), _ships(ships) {}

  double CurrentSailTime() const { return _ships.GetSailTimeDuration(Type(), Now()); }  // seconds
  double NextSailTime() const { return _ships.GetSailTimeDuration(Type(), Next()); }
  double CurrentCapacity() const { return _ships.GetCapacity(Type(), Now()); }
  double CapacityIncrease() const { return _ships.GetCapacity(Type(), Next()) - CurrentCapacity(); }
  double CurrentSpeed() const { return _ships.GetSpeedPerCent(Type(), Now()); }
  double SpeedIncrease() const { return _ships.GetSpeedPerCent(Type(), Next()) - CurrentSpeed(); }
  double LootPerSecond() const { return CurrentCapacity() / CurrentSailTime(); }
  double LootPerSecondIncrease() const {
    return _ships.GetCapacity(Type(), Next()) / NextSailTime() - LootPerSecond();
  }

 private:
  std::int32_t Type() const { return _ship.ShipType(); }
  std::int32_t Now() const { return _level.Level().Value(); }
  std::int32_t Next() const { return _level.IsMaxLevel() ? Now() : Now() + 1; }

  const ShipPersistence& _ship;
  const ShipLevelModel& _level;
  const ShipsData& _ships;
};

}  // namespace varnholt
