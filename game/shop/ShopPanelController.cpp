#include "game/shop/ShopPanelController.h"

#include "game/tavern/CaptainsGatchaPanelView.h"

namespace varnholt {

void ShopPanelController::Initialize() {
  _around.Trigger.OpenShopSubject().Subscribe(
      _life, [this](std::optional<ShopCategoryType> category) { OpenAtCategory(category); });
}

void ShopPanelController::InitializeView() {
  AddBundles(IGPType::Chests, ShopCategoryType::Chests, "teal");
  AddBundles(IGPType::InstantCash, ShopCategoryType::InstantCash, "blue");
  AddBundles(IGPType::Energy, ShopCategoryType::Energy, "orange");
  AddBundles(IGPType::Boosts, ShopCategoryType::Boosts, "violet");
  AddBundles(IGPType::CaptainCash, ShopCategoryType::CaptainCash, "coral");
  View().Shelf(ShopCategoryType::SuperCash).SetVisible(false);  // nobody sells gems yet
  View().OpenDraw().Subscribe(_life, [this] { _openPanels.OpenPanel<CaptainsGatchaPanelView>(); });
}

void ShopPanelController::AddBundles(IGPType type, ShopCategoryType category, const std::string& color) {
  for (BundleModel* bundle : _around.Bundles.GetPurchasableModels(type)) {
    _views.push_back(
        std::make_unique<ConsumablePackageView>(_around.Loader, View().ContentOf(category), color));
    _controllers.push_back(_around.MakeBundle(*bundle, *_views.back()));
  }
}

void ShopPanelController::OpenAtCategory(std::optional<ShopCategoryType> category) {
  constexpr std::int64_t kUntilOpen = 330;
  Open();
  if (category && !View().Shelf(*category).Visible())
    return _around.Banner.ShowBanner(_around.Texts.Get("NotOpenYet"));
  _scroll.Set(_around.Frames.After(_life, kUntilOpen, [this, category] {
    if (category) View().ScrollToCategory(*category);
  }));
}

}  // namespace varnholt
