#pragma once
#include "game/gifts/RewardsDescriptionService.h"
#include "game/gifts/SpriteService.h"
#include "game/offers/OfferPanelView.h"
#include "game/offers/OfferPool.h"
#include "game/offers/OfferTexts.h"
#include "game/panels/PanelController.h"
#include "game/purchases/IapService.h"

namespace varnholt {

// Shows one offer for as long as it can be had. It lies over what was open: whoever comes back from an
// absence finds the gold where it was.
class OfferPanelController final : public PanelController<OfferPanelView> {
 public:
  struct Surroundings {
    const OfferPool& Offers;
    const OfferSpriteConfig& Looks;
    const OfferTexts& Texts;
    const RewardsDescriptionService& Rewards;
    const SpriteService& Sprites;
    IapService& Store;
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
  void Write(const IapData& product);

  const Surroundings& _around;
  const OfferModel* _offer;
};

}  // namespace varnholt
