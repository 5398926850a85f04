#include "game/shop/BundlePool.h"

#include "game/balance/RewardType.h"

namespace varnholt {

BundlePool::BundlePool(const Surroundings& goods, const BundleModel::Surroundings& around) {
  const auto sell = [&](IGPType type, std::int32_t id, double cost, const std::string& sprite,
                        const RewardItem& item) {
    if (cost > 0) _bundles.emplace_back(BundleData{type, id, cost, sprite, item}, around);
  };
  for (const auto& coins : goods.CaptainCashPacks.Packages)
    sell(IGPType::CaptainCash, coins.ConsumableId, coins.SuperCashCost, coins.Sprite,
         {RewardType::CaptainCash, coins.ConsumableId, static_cast<double>(coins.CaptainCashAmount)});
  for (const auto& energy : goods.EnergyPacks.Packages)
    sell(IGPType::Energy, energy.ConsumableId, energy.SuperCashCost, energy.Sprite,
         {RewardType::Energy, energy.ConsumableId, static_cast<double>(energy.EnergyAmount)});
  for (const auto& boost : goods.BoostPacks.BoostsPackages)
    sell(IGPType::Boosts, boost.BoostId, boost.SuperCashCost, boost.Sprite,
         {RewardType::Boost, boost.BoostId, 1});
  for (const std::int32_t chest : goods.ChestTable.AllBundleIds())
    sell(IGPType::Chests, chest, goods.ChestTable.SuperCashCost(chest),
         goods.ChestLooks.GetPackage(chest).Sprite, {RewardType::ShipPartsChestsConsumable, chest, 1});
  for (const auto& gold : goods.CashPacks.Packages)
    sell(IGPType::InstantCash, gold.ConsumableId, gold.SuperCashCost, gold.Sprite,
         {RewardType::InstantCashConsumable, gold.ConsumableId, 1});
}

std::vector<BundleModel*> BundlePool::GetPurchasableModels(IGPType type) {
  std::vector<BundleModel*> found;
  for (BundleModel& bundle : _bundles)
    if (bundle.Data().Type == type) found.push_back(&bundle);
  return found;
}

IBundleModel& BundlePool::GetPurchasableModel(std::int32_t id) {
  const auto found = std::ranges::find(_bundles, id, &BundleModel::Id);
  if (found == _bundles.end()) throw std::out_of_range("Game Purchasable not created :" + std::to_string(id));
  return *found;
}

}  // namespace varnholt
