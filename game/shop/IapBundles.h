#pragma once
#include "base/text/NumberFormatter.h"
#include "game/balance/EnergyIapBundleConfig.h"
#include "game/balance/IapDataConfig.h"
#include "game/balance/SuperCashIapBundleConfig.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/shop/IShopTrigger.h"

namespace varnholt {

// A pack that is sold for money: what is in it, and how it looks.
struct IapBundle {
  std::int32_t IapId = 0;
  ShopCategoryType Shelf{};
  std::string Content, Sprite;
};

// All of them, in the order of the catalogue.
class IapBundles {
 public:
  IapBundles(const IapDataConfig& products, const SuperCashIapBundleConfig& gems,
             const EnergyIapBundleConfig& energyForMoney) {
    for (const IapData& product : products.GetAllIaps()) {
      const std::int32_t id = product.IapId;
      if (product.IapType == IapType::SuperCashBundle) {
        const SuperCashBundleMapping& pack = gems.GetBundle(id);
        _all.push_back({id, ShopCategoryType::SuperCash, LocalizationKeys::SuperCash(pack.SuperCashAmount),
                        pack.BundleSprite});
      } else if (product.IapType == IapType::EnergyBundle) {
        const EnergyBundleMapping& pack = energyForMoney.GetBundle(id);
        const std::string amount = NumberFormatter::MinifyFormat(pack.EnergyAmount);
        _all.push_back(
            {id, ShopCategoryType::Energy, InlineIcons::Energy + (" " + amount), pack.BundleSprite});
      }
    }
  }
  const std::vector<IapBundle>& All() const { return _all; }

 private:
  std::vector<IapBundle> _all;
};

}  // namespace varnholt
