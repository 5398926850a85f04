/*
 * Reads a ship's level against the ship table and sells the next one for gold. The level itself
 * lives in the saved record, so BuyUpgrade writes there, and CanUpgrade follows both level and
 * gold.
 */
#include "game/fleet/ShipLevelModel.h"

#include <algorithm>
#include <stdexcept>

#include "base/reactive/CombineLatest.h"

namespace varnholt {

ShipLevelModel::ShipLevelModel(IDisposer& life, ShipPersistence& savedShip, CashPersistence& cash,
                               const ShipsData& shipTable)
    : _savedShip(savedShip),
      _cash(cash),
      _shipTable(shipTable),
      _maxLevel(shipTable.GetMaxLevel(savedShip.ShipType())),
      _milestones(shipTable.GetMilestones(savedShip.ShipType())),
      _canUpgrade(ToProperty(CombineLatest(savedShip.Level(), cash.Amount(),
                                           [this](std::int32_t, double amount) {
                                             return !IsMaxLevel() && amount >= UpgradeCost();
                                           })
                                 .DistinctUntilChanged(),
                             life)) {
  // Without milestones in the table, the last level serves as the only one.
  if (_milestones.empty()) _milestones.push_back(_maxLevel);
}

double ShipLevelModel::UpgradeCost() const {
  return IsMaxLevel() ? 0 : _shipTable.GetUpgradeCost(_savedShip.ShipType(), Level().Value() + 1);
}

void ShipLevelModel::BuyUpgrade() {
  const double cost = UpgradeCost();
  // Has to be checked, as the cost is 0 at the last level and any purse could pay it.
  if (IsMaxLevel()) throw std::logic_error("The ship is at its last level");
  if (!_cash.CanBuy(cost)) throw std::logic_error("Not enough Amount");
  _cash.Deduct(cost);
  _savedShip.Level().Set(Level().Value() + 1);
}

std::int32_t ShipLevelModel::NextMilestone() const {
  // Strictly above: with milestones 10 and 25, level 10 already aims at 25.
  const auto next = std::ranges::upper_bound(_milestones, Level().Value());
  return next == _milestones.end() ? 0 : *next;
}

float ShipLevelModel::LevelProgress() const {
  const std::int32_t level = Level().Value(), next = NextMilestone();
  if (next == 0) return 1;
  // At level 16 between 10 and 25 this gives 6/15, or 0.4. Below the first milestone, counting
  // starts from 0.
  const auto after = std::ranges::upper_bound(_milestones, level);
  const std::int32_t last = after == _milestones.begin() ? 0 : *std::prev(after);
  return static_cast<float>(level - last) / static_cast<float>(next - last);
}

}  // namespace varnholt
