#pragma once
#include "game/hud/IHudBubbles.h"
#include "game/shop/offers/OfferPanelController.h"

namespace varnholt {

// Each offer has a bubble over the island for as long as it can be had.
class OfferBubbleInitializer final : public IInitializable {
 public:
  OfferBubbleInitializer(IDisposer& life, const OfferPool& offers, OfferPanelController& offerPanel,
                         IHudBubbles& bubbles)
      : _life(life), _offers(offers), _offerPanel(offerPanel), _bubbles(bubbles) {}

  void Initialize() override {
    for (const OfferModel& offer : _offers.AllOffers())
      _bubbles.Add(_life, {.Place = HudBubblePlace::Offers,
                           .Icon = offer.Look().BubbleSprite,
                           .IsVisible = offer.Active(),
                           .OnTap = [this, &offer] { _offerPanel.ShowPopup(offer); },
                           .SecondsLeft = offer.RemainingSeconds(),
                           .Shines = offer.Product().IapType == IapType::StarterPack});
  }

 private:
  IDisposer& _life;
  const OfferPool& _offers;
  OfferPanelController& _offerPanel;
  IHudBubbles& _bubbles;
};

}  // namespace varnholt
