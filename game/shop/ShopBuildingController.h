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
    const IShopUnlockModel& Unlock;
    const ShopTutorial& Guide;
    const CaptainsGatchaModel& Draw;
    const CaptainsUnlockModel& Captains;
    OpenPanelService& Panels;
    IBottomHudWays& Ways;
    TextBannerService& Banner;
    const ShopTexts& Texts;
  };
  ShopBuildingController(IDisposer& life, ShopBuildingView& view, const Surroundings& around)
      : _life(life), _view(view), _around(around) {}
  void Initialize() override {
    const auto enter = [this] { _around.Panels.OpenPanel<ShopPanelView>(); };
    const auto sayWhatUnlocks = [this] {
      _around.Banner.ShowBanner(_around.Texts.ShopUnlockCondition(_around.Unlock.UnlockCondition()));
    };
    _view.EnterShopButton().OnClickAsObservable().Subscribe(_life, enter);
    _view.BuildButton().OnClickAsObservable().Subscribe(_life, enter);
    _view.EnterShopButton().OnClickNonInteractableAsObservable().Subscribe(_life, sayWhatUnlocks);
    _around.Ways.Open(_life, BottomHudContext::Shop,
                      {.IsUnlocked = _around.Unlock.IsUnlocked(),
                       .OnTap = enter,
                       .OnLockedTap = sayWhatUnlocks,
                       .IsNew = CombineLatest(_around.Guide.ShouldShowNoveltyReminder(), WaitsForCaptain(),
                                              std::logical_or<>())});
    _around.Guide.ShouldShowNoveltyReminder().Subscribe(_life,
                                                        [this](bool isNew) { _view.ShowBuildButton(isNew); });
    _around.Guide.TutorialCompleted().Subscribe(_life, [this](bool been) { _view.SetBuilt(been); });
    _around.Unlock.IsUnlocked().Subscribe(_life, [this](bool unlocked) { _view.SetUnlocked(unlocked); });
  }

 private:
  // As long as the tavern isn't open, captains are drawn from the shop: whoever has the coins for one is led
  // there.
  Observable<bool> WaitsForCaptain() const {
    return CombineUsingAnd(_around.Draw.CanBuy(), _around.Captains.IsUnlocked().Negate());
  }

  IDisposer& _life;
  ShopBuildingView& _view;
  const Surroundings& _around;
};

}  // namespace varnholt
