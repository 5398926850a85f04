#pragma once
#include "game/daily/treasures/BoostCardModel.h"
#include "game/daily/treasures/BoostCardView.h"
#include "game/economy/boosts/BoostTexts.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/shop/IConfirmSuperCashPurchaseService.h"
#include "game/videos/ads/VideoPlayer.h"

namespace varnholt {

// Shows one treasure, and has it bought or played.
class BoostCardController {
 public:
  struct Surroundings {
    const BoostTexts& Texts;
    const IRewardOverlayTrigger& Celebration;
    TextBannerService& Banners;
    IConfirmSuperCashPurchaseService& GemPurchases;
    VideoPlayer& Videos;
  };
  using Factory = varnholt::Factory<BoostCardController(BoostCardModel& card, BoostCardView& view)>;
  BoostCardController(BoostCardModel& card, BoostCardView& view, IDisposer& life, const Surroundings& around);

 private:
  void ShowTexts();
  void ShowState();
  void ShowPrice();
  void Tap();
  void Buy();
  void Celebrate();
  std::string Name() const { return _around.Texts.Get(_card.Data().Name); }

  BoostCardModel& _card;
  BoostCardView& _view;
  IDisposer& _life;
  const Surroundings& _around;
  CustomLifecycle _state;
};

}  // namespace varnholt
