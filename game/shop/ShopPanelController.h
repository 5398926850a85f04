#pragma once
#include "base/reactive/Scheduler.h"
#include "game/balance/EnergyIapBundleConfig.h"
#include "game/balance/SuperCashIapBundleConfig.h"
#include "game/panels/PanelController.h"
#include "game/purchases/IapService.h"
#include "game/shop/BundleController.h"
#include "game/shop/BundlePool.h"
#include "game/shop/ShopPanelView.h"
#include "game/shop/ShopTexts.h"

namespace varnholt {

// Fills the shelves, and leads whoever lacks something to the right one.
class ShopPanelController final : public PanelController<ShopPanelView> {
 public:
  struct Surroundings {
    const IShopTrigger& Trigger;
    BundlePool& Bundles;
    const BundleController::Factory& MakeBundle;
    const ViewLoader& Loader;
    const IapDataConfig& Products;
    const SuperCashIapBundleConfig& Gems;
    const EnergyIapBundleConfig& Energy;
    IapService& Store;
    Scheduler& Frames;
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
  void AddPacks();
  void AddPack(std::int32_t iapId, ShopCategoryType category, const std::string& color,
               const std::string& header, const std::string& sprite);
  void OpenAtCategory(std::optional<ShopCategoryType> category);

  OpenPanelService& _openPanels;
  const Surroundings& _around;
  std::vector<std::unique_ptr<ConsumablePackageView>> _views;
  std::vector<std::shared_ptr<BundleController>> _controllers;
  SerialDisposable _scroll;
};

}  // namespace varnholt
