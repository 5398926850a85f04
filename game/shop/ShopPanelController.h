#pragma once
#include "base/reactive/Scheduler.h"
#include "game/economy/purchases/IapService.h"
#include "game/screen/panels/PanelController.h"
#include "game/shop/BundleController.h"
#include "game/shop/BundlePool.h"
#include "game/shop/IapBundles.h"
#include "game/shop/ShopPanelView.h"
#include "game/shop/ShopTexts.h"

namespace varnholt {

// Fills the shelves, and leads whoever lacks something to the right one.
class ShopPanelController final : public PanelController<ShopPanelView> {
 public:
  struct Surroundings {
    const IShopTrigger& Shop;
    BundlePool& Bundles;
    const BundleController::Factory& MakeBundle;
    const ViewLoader& Loader;
    const IapBundles& Packs;
    IapService& Store;
    const ShopTexts& Texts;
    TextBannerService& Banners;
    Scheduler& Time;
  };
  ShopPanelController(IDisposer& life, const Lazy<ShopPanelView>& view, const PanelFramework& framework,
                      const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _openPanels(framework.OpenPanels),
        _around(around) {}
  void Initialize() override;

 private:
  void InitializeView() override;
  void AddBundles(IGPType type, ShopCategoryType category, const std::string& color);
  void AddPack(const IapBundle& pack);
  void OpenAtCategory(std::optional<ShopCategoryType> category);

  OpenPanelService& _openPanels;
  const Surroundings& _around;
  std::vector<std::unique_ptr<ConsumablePackageView>> _views;
  std::vector<std::shared_ptr<BundleController>> _controllers;
  SerialDisposable _scroll;
};

}  // namespace varnholt
