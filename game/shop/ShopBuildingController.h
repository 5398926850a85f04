#pragma once
#include "game/fleet/captains/CaptainsGatchaModel.h"
#include "game/fleet/captains/CaptainsUnlockModel.h"
#include "game/hud/IBottomHudWays.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelRequests.h"
#include "game/shop/ShopBuildingView.h"
#include "game/shop/ShopTexts.h"
#include "game/shop/ShopTutorial.h"

namespace varnholt {

// Leads to the shop: from the island, and from the bottom bar.
class ShopBuildingController final : public IInitializable {
 public:
  struct Surroundings {
    const IShopUnlockModel& ShopUnlock;
    const ShopTutorial& ShopGuide;
    const CaptainsGatchaModel& Draws;
    const CaptainsUnlockModel& CaptainsUnlock;
    OpenPanelService& OpenPanels;
    IBottomHudWays& Ways;
    TextBannerService& Banners;
    const ShopTexts& Texts;
  };
  ShopBuildingController(IDisposer& life, ShopBuildingView& view, const Surroundings& around)
      : _life(life), _view(view), _around(around) {}
  void Initialize() override {
    const auto enter = [this] { _around.OpenPanels.OpenPanel<ShopPanelView>(); };
    const auto sayWhatUnlocks = [this] {
      _around.Banners.ShowBanner(_around.Texts.ShopUnlockCondition(_around.ShopUnlock.UnlockCondition()));
    };
    _view.EnterShopButton().OnClickAsObservable().Subscribe(_life, enter);
    _view.BuildButton().OnClickAsObservable().Subscribe(_life, enter);
    _view.EnterShopButton().OnClickNonInteractableAsObservable().Subscribe(_life, sayWhatUnlocks);
    _around.Ways.Open(_life, BottomHudContext::Shop,
                      {.IsUnlocked = _around.ShopUnlock.IsUnlocked(),
                       .OnTap = enter,
                       .OnLockedTap = sayWhatUnlocks,
                       .IsNew = CombineLatest(_around.ShopGuide.ShouldShowNoveltyReminder(),
                                              WaitsForCaptain(), std::logical_or<>())});
    _around.ShopGuide.ShouldShowNoveltyReminder().Subscribe(
        _life, [this](bool isNew) { _view.ShowBuildButton(isNew); });
    _around.ShopGuide.TutorialCompleted().Subscribe(_life, [this](bool been) { _view.SetBuilt(been); });
    _around.ShopUnlock.IsUnlocked().Subscribe(_life, [this](bool unlocked) { _view.SetUnlocked(unlocked); });
  }

 private:
  // As long as the tavern isn't open, captains are drawn from the shop: whoever has the coins for one is led
  // there.
  Observable<bool> WaitsForCaptain() const {
    return CombineUsingAnd(_around.Draws.CanBuy(), _around.CaptainsUnlock.IsUnlocked().Negate());
  }

  IDisposer& _life;
  ShopBuildingView& _view;
  const Surroundings& _around;
};

}  // namespace varnholt
