#pragma once
#include "game/economy/CashPersistence.h"
#include "game/fleet/ShipPersistence.h"
#include "game/fleet/ShipsData.h"

namespace varnholt {

// A ship's level, what the next one costs, and how far the next milestone is.
class ShipLevelModel {
 public:
  ShipLevelModel(IDisposer& life, ShipPersistence& savedShip, CashPersistence& cash,
                 const ShipsData& shipTable);

  const IReadOnlyReactiveProperty<std::int32_t>& Level() const { return _savedShip.Level(); }
  const IReadOnlyReactiveProperty<bool>& CanUpgrade() const { return _canUpgrade; }
  bool IsMaxLevel() const { return Level().Value() >= _maxLevel; }
  double UpgradeCost() const;  // 0 at the last level
  void BuyUpgrade();           // throws when there is not enough gold

  std::int32_t NextMilestone() const;  // 0 after the last one
  float LevelProgress() const;         // 0..1 from the last milestone to the next

 private:
  ShipPersistence& _savedShip;
  CashPersistence& _cash;
  const ShipsData& _shipTable;
  std::int32_t _maxLevel;
  std::vector<std::int32_t> _milestones;
  IReadOnlyReactiveProperty<bool> _canUpgrade;
};

}  // namespace varnholt
