#pragma once
#include <memory>

#include "game/screen/panels/PanelView.h"
#include "game/shop/offers/OfferItemView.h"
#include "game/shop/offers/OfferSpriteConfig.h"

namespace varnholt {

// One offer: who makes it, what is in it, how long it lasts, and its price.
class OfferPanelView final : public PanelView {
 public:
  OfferPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "OfferPanelView"), _loader(loader) {}
  AroundPanel Around() const override { return {HudState(), kNoBottomHud}; }
  bool HoldsQueueBack() const override { return true; }

  void SetLook(const OfferSpriteData& look) {
    Part<Picture>("Scene/Graphic").Show(_loader.Tools().sprites.Find(look.CharacterSprite));
    Part<Picture>("Scene/Sky").SetColor(look.TopColor);
    Part<Picture>("Scene/Ground").SetColor(look.BottomColor);
  }
  void SetTitle(const std::string& text) { Part<Text>("Title").SetText(text); }
  void SetDescription(const std::string& text) { Part<Text>("Description").SetText(text); }
  void SetPrice(const std::string& text) { Part<Text>("Price").SetText(text); }
  void SetBuyButtonDescription(const std::string& text) { Part<Text>("BuyButtonDescription").SetText(text); }
  void SetBuyButtonInteractable(bool interactable) {
    Part<ReactiveButton>("BuyButton").SetInteractable(interactable);
  }
  const IReadOnlyButton& BuyButton() const { return Part<ReactiveButton>("BuyButton"); }
  void SetTimeLeft(const std::string& text) {  // none: it doesn't end
    Part("Timer").SetVisible(!text.empty());
    Part<Text>("TimerText").SetText(text);
  }

  void ClearItems() {  // a sentence needs less room
    _items.clear();
    Part("PanelRoot").SetSize({1000, 1120});
  }
  OfferItemView& AddItem(const std::string& color) {
    Part("PanelRoot").SetSize({1000, 1300});
    _items.push_back(std::make_unique<OfferItemView>(_loader, Part("OfferItems"), color));
    return *_items.back();
  }

 private:
  const ViewLoader& _loader;
  std::vector<std::unique_ptr<OfferItemView>> _items;
};

}  // namespace varnholt
