#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "game/balance/EnemyShip.h"
#include "game/balance/ShipLevelsEntity.h"
#include "game/balance/ShipTypesEntity.h"
#include "game/balance/SizeType.h"
#include "game/battle/IBattleShipStatsProvider.h"

namespace varnholt {

class ImportEntityProvider;

// What ships carry, cost and can do, by type and level. Asking for what no table knows throws.
class ShipsData final : public IBattleShipStatsProvider {
 public:
  static constexpr std::int32_t RouteAutomationUnlocksAtLevel = 20;
  explicit ShipsData(const ImportEntityProvider& tables);

  const std::vector<std::int32_t>& ShipTypesAvailable() const { return _typesAvailable; }
  const std::string& GetName(std::int32_t shipType) const { return _types.at(shipType).name; }
  std::int32_t GetBuyCost(std::int32_t shipType) const { return _types.at(shipType).buyCost; }  // in parts
  SizeType GetShipSizeType(std::int32_t shipType) const {
    return static_cast<SizeType>(_types.at(shipType).size);
  }
  // "Small ship", as a term
  static const char* GetShipSizeLocaKey(SizeType size) {
    constexpr const char* kTerms[]{"SmallBoat", "MediumBoat", "LargeBoat", "HugeBoat"};
    return kTerms[static_cast<std::int32_t>(size) - 1];
  }
  std::int32_t GetCardExchangeRateForShip(std::int32_t shipType) const {
    return _types.at(shipType).CardExchangeRateToNextShipType;
  }
  double GetUpgradeCost(std::int32_t shipType, std::int32_t level) const {
    return Row(shipType, level).upgradeCost;
  }
  double GetCapacity(std::int32_t shipType, std::int32_t level) const {
    return Row(shipType, level).capacity;
  }
  double GetSpeed(std::int32_t shipType, std::int32_t level) const { return Row(shipType, level).speed; }
  double GetSpeedPerCent(std::int32_t shipType, std::int32_t level) const {
    return GetSpeed(shipType, level) * 100;
  }
  double GetSailTimeDuration(std::int32_t shipType, std::int32_t level) const;  // seconds

  // In battle. Some ships only enemies sail.
  double GetBattlePower(std::int32_t shipType, std::int32_t level, bool forEnemy = false) const {
    return Row(shipType, level, forEnemy).battlePower;
  }
  double GetHealth(std::int32_t shipType, std::int32_t level, bool forEnemy = false) const override {
    const Level& row = Row(shipType, level, forEnemy);
    return row.battlePower * 0.5 * row.tankFactor;
  }
  double GetDps(std::int32_t shipType, std::int32_t level, bool forEnemy = false) const override {
    const Level& row = Row(shipType, level, forEnemy);
    return row.battlePower * 0.5 * 0.05 * (1 / row.tankFactor);
  }
  double GetDamage(std::int32_t shipType, std::int32_t level, bool forEnemy = false) const override {
    return GetDps(shipType, level, forEnemy) * GetAttackFrequencyInSeconds(shipType, level, forEnemy);
  }
  double GetAttackFrequencyInSeconds(std::int32_t shipType, std::int32_t level,
                                     bool forEnemy = false) const override {
    return Row(shipType, level, forEnemy).attackFrequency;
  }
  // Those of exactly that strength, and the one that comes nearest to it. Type 0 excludes nobody.
  std::vector<EnemyShip> GetShipsWithBattlePower(double battlePower, std::int32_t excludedShipType) const;
  EnemyShip GetShipsWithClosesBattlePower(double battlePower, std::int32_t excludedShipType) const;

  std::int32_t GetMaxLevel(std::int32_t shipType, bool forEnemy = false) const;
  std::vector<std::int32_t> GetMilestones(std::int32_t shipType) const;

 private:
  using Level = ShipLevelsEntity::Param;
  const Level& Row(std::int32_t shipType, std::int32_t level, bool forEnemy = false) const;

  std::map<std::int32_t, ShipTypesEntity::Param> _types;
  std::vector<std::int32_t> _typesAvailable;  // in the table's order
  std::map<std::int32_t, std::map<std::int32_t, Level>> _levels;
  std::vector<Level> _ascendingByBattlePower;
};

}  // namespace varnholt
