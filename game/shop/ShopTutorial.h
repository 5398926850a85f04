#pragma once
#include "base/container/IInitializable.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/screen/tutorial/TutorialPersistence.h"
#include "game/shop/IShopUnlockModel.h"
#include "game/shop/ShopPanelView.h"

namespace varnholt {

// Reminds the player of the new shop, and opens it with a celebration at the first visit.
class ShopTutorial final : public IInitializable {
 public:
  struct Surroundings {
    const TutorialPersistence& Tutorial;
    const IShopUnlockModel& Unlock;
    const PanelManagementService& Panels;
    const IRewardOverlayTrigger& Rewards;
    const LocalizationKeys& Texts;
  };
  ShopTutorial(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}
  void Initialize() override {
    if (ShopTutorialCompleted().Value()) return;
    _around.Unlock.IsUnlocked().IfTrue().First().Subscribe(_life, [this] {
      _shouldShowNoveltyReminder.Set(true);
      ForPanel<ShopPanelView>(_around.Panels.PanelOpened()).First().Subscribe(_life, [this] { Celebrate(); });
    });
  }

  const IReadOnlyReactiveProperty<bool>& ShouldShowNoveltyReminder() const {
    return _shouldShowNoveltyReminder;
  }
  const IReadOnlyReactiveProperty<bool>& ShopTutorialCompleted() const {
    return _around.Tutorial.ShopOpenedAtLeastOnce();
  }

 private:
  void Celebrate() {
    _around.Tutorial.ShopOpenedAtLeastOnce().Set(true);
    _shouldShowNoveltyReminder.Set(false);
    _around.Rewards.ShowOverlay().OnNext(
        {.RewardType = RewardOverlayType::ShopUnlocked,
         .HeaderText = _around.Texts.Get("ShopUnlockedRewardHeader"),
         .DescriptionText = _around.Texts.Get("ShopUnlockedRewardDescription")});
  }

  IDisposer& _life;
  const Surroundings& _around;
  ReactiveProperty<bool> _shouldShowNoveltyReminder;
};

}  // namespace varnholt
