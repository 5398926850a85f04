#pragma once
#include <string>

#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/FitInto.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// What is to be bought, and a button with its price in gems.
class ConfirmSuperCashPurchasePopupView final : public PanelView {
 public:
  ConfirmSuperCashPurchasePopupView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "ConfirmSuperCashPurchasePopupView"),
        _sprites(loader.Tools().sprites) {}
  AroundPanel Around() const override { return {}; }

  void SetTitle(const std::string& text) { Part<Text>("Title").SetText(text); }
  void SetItemSprite(const std::string& sprite) {
    constexpr float kRoom = 330;
    FitInto(Part<Picture>("Item"), _sprites.Find(sprite), kRoom);
  }
  void SetDescription(const std::string& text) { Part<Text>("Description").SetText(text); }
  void SetSuperCashAmount(const std::string& text) { Part<Text>("SuperCashAmount").SetText(text); }
  const IReadOnlyButton& ConfirmPurchaseButton() const { return Part<ReactiveButton>("ConfirmButton"); }

 private:
  const ISprites& _sprites;
};

}  // namespace varnholt
