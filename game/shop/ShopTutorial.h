#pragma once
#include "game/screen/tutorial/NoveltyTutorial.h"
#include "game/shop/IShopUnlockModel.h"
#include "game/shop/ShopPanelView.h"

namespace varnholt {

class ShopTutorial final : public NoveltyTutorial {
 public:
  ShopTutorial(IDisposer& life, const Surroundings& around, const TutorialPersistence& tutorial,
               const IShopUnlockModel& shopUnlock)
      : NoveltyTutorial(
            life, around,
            {typeid(ShopPanelView), tutorial.ShopOpenedAtLeastOnce(), shopUnlock.IsUnlocked(),
             RewardOverlayType::ShopUnlocked, "ShopUnlockedRewardHeader", "ShopUnlockedRewardDescription"}) {}
};

}  // namespace varnholt
