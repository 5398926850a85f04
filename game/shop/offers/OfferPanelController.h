#pragma once
#include "game/economy/purchases/IapService.h"
#include "game/rewards/gifts/RewardsDescriptionService.h"
#include "game/rewards/gifts/SpriteService.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelController.h"
#include "game/shop/offers/OfferPanelView.h"
#include "game/shop/offers/OfferPool.h"

namespace varnholt {

// Shows one offer for as long as it can be had. It lies over what was open: whoever comes back from an
// absence finds the gold where it was.
class OfferPanelController final : public PanelController<OfferPanelView> {
 public:
  struct Surroundings {
    const OfferPool& Offers;
    const OfferTexts& Texts;
    const RewardsDescriptionService& RewardDescriptions;
    const SpriteService& Pictures;
    IapService& Store;
    TextBannerService& Banners;
  };
  OfferPanelController(IDisposer& life, const Lazy<OfferPanelView>& view, const PanelFramework& framework,
                       const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _around(around),
        _offer(&around.Offers.AllOffers().front()) {}

  void ShowPopup(const OfferModel& offer) {
    _offer = &offer;
    Open();
  }

 private:
  void Show(IDisposer& open) override;
  void Write(const OfferModel& offer);

  const Surroundings& _around;
  const OfferModel* _offer;
};

}  // namespace varnholt
