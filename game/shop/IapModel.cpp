#include "game/shop/IapModel.h"

#include <algorithm>

namespace varnholt {

void IapModel::Initialize() {
  _store.OnPurchasePending().Subscribe(_life, [this](const StoreProduct& purchase) { Take(purchase); });
  _store.OfferAgain();
}

void IapModel::Take(const StoreProduct& purchase) {
  const std::string id = purchase.TransactionId;
  auto& known = _savegame.TransactionIds;
  if (std::ranges::find(known, id) == known.end()) {
    Grant(_around.Products.GetIapProductData(purchase.StoreSpecificId));
    known.push_back(id);
  }
  _around.Savegames.SaveForGood().Then(_life, [this, id] { _store.Confirm(id); });
}

void IapModel::Grant(const IapData& product) {
  auto& bought = _savegame.PurchaseIapIds;
  const bool staysForGood = ProductType{product.ProductType} == ProductType::NonConsumable;
  if (staysForGood && std::ranges::find(bought, product.IapId) != bought.end()) return;
  for (const RewardItem& item : Contents(product)) _around.Rewards.ProcessReward(item, false);
  bought.push_back(product.IapId);
}

std::vector<RewardItem> IapModel::Contents(const IapData& product) const {
  const std::int32_t id = product.IapId;
  switch (product.IapType) {
    case IapType::SuperCashBundle:
      return {{RewardType::PremiumCurrency, 0, _around.Gems.GetBundle(id).SuperCashAmount}};
    case IapType::EnergyBundle:
      return {{RewardType::Energy, 0, _around.Energy.GetBundle(id).EnergyAmount}};
    case IapType::Captain: {
      const CaptainBundleMapping& captain = _around.Captains.GetBundle(id);
      return {{RewardType::Captain, captain.CaptainId, static_cast<double>(captain.StarAmount)}};
    }
    default:
      return product.OfferContents;
  }
}

}  // namespace varnholt
