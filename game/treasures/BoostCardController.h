/*
 * Ties one BoostCardModel to one BoostCardView, with the services for texts, rewards, purchases,
 * panels and videos kept together in Surroundings. The card and the view are given anew for each
 * controller through the Factory, while the services are shared.
 */
#pragma once
#include "game/ads/VideoPlayer.h"
#include "game/boosts/BoostTexts.h"
#include "game/messages/ConfirmationService.h"
#include "game/messages/TextBannerService.h"
#include "game/panels/PanelRequests.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/shop/IConfirmSuperCashPurchaseService.h"
#include "game/shop/IShopTrigger.h"
#include "game/treasures/BoostCardModel.h"
#include "game/treasures/BoostCardView.h"

namespace varnholt {

// Shows one treasure, and has it bought or played.
class BoostCardController {
 public:
  // Holds nothing but references, so it owns none of these services and each of them must outlive
  // it.
  struct Surroundings {
    const BoostTexts& Texts;
    const IRewardOverlayTrigger& Rewards;
    TextBannerService& Banner;
    ConfirmationService& Confirmations;
    IConfirmSuperCashPurchaseService& Purchases;
    ClosePanelService& ClosePanels;
    const IShopTrigger& Shop;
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
  // The card's data holds a term, not a readable name. It is looked up on every call, so a call
  // after a change of language gets the new text.
  std::string Name() const { return _around.Texts.Get(_card.Data().Name); }

  BoostCardModel& _card;
  BoostCardView& _view;
  IDisposer& _life;
  // A reference to the shared struct, not a copy: it must live as long as the controller.
  const Surroundings& _around;
  CustomLifecycle _state;
};

}  // namespace varnholt
