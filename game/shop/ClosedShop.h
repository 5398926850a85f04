#pragma once
#include "base/container/IInitializable.h"
#include "game/messages/TextBannerService.h"
#include "game/shop/IShopTrigger.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// There are no goods yet. Whoever wants some is told.
class ClosedShop final : public IInitializable {
 public:
  ClosedShop(IDisposer& life, const IShopTrigger& shop, TextBannerService& banner,
             const LocalizationKeys& texts)
      : _life(life), _shop(shop), _banner(banner), _texts(texts) {}
  void Initialize() override {
    _shop.OpenShopSubject().Subscribe(_life, [this] { _banner.ShowBanner(_texts.Get("NotOpenYet")); });
  }

 private:
  IDisposer& _life;
  const IShopTrigger& _shop;
  TextBannerService& _banner;
  const LocalizationKeys& _texts;
};

}  // namespace varnholt
