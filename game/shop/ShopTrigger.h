#pragma once
#include "base/container/Serves.h"
#include "game/shop/IShopTrigger.h"

namespace varnholt {

class ShopTrigger final : public IShopTrigger {
 public:
  using Interfaces = Serves<IShopTrigger>;
  const Subject<std::optional<ShopCategoryType>>& OpenShopSubject() const override { return _openShop; }

 private:
  Subject<std::optional<ShopCategoryType>> _openShop;
};

}  // namespace varnholt
