#pragma once
#include "base/reactive/Merge.h"
#include "base/reactive/SerialDisposable.h"
#include "engine/ui/ScrollView.h"
#include "game/screen/panels/PanelView.h"
#include "game/shop/IShopTrigger.h"

namespace varnholt {

// The shop from inside: the way to new captains, and six shelves.
class ShopPanelView final : public PanelView {
 public:
  ShopPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "ShopPanelView"), _tweening(loader.Tools().tweening) {}
  AroundPanel Around() const override {
    return {HudState{.IdleCash = HudStateItem::Hidden,
                     .Energy = HudStateItem::HudOverlay,
                     .CaptainCash = HudStateItem::HudOverlay},
            BottomHudState{BottomHudContext::Shop}};
  }

  Observable<Unit> OpenDraw() const {  // the whole picture, or the button on it
    return Merge(Part<ReactiveButton>("CaptainsDraw").OnClickAsObservable(),
                 Part<ReactiveButton>("CaptainsDraw/OpenButton").OnClickAsObservable());
  }
  Node& Shelf(ShopCategoryType category) const { return Part(Name(category)); }
  Node& ContentOf(ShopCategoryType category) const { return Part(Name(category) + "/ContentTransform"); }
  void ScrollToCategory(ShopCategoryType category) {
    auto& shelves = Part<ScrollView>("ScrollRect");
    shelves.Stop();
    _scrolling.Set(_tweening.Play(Root().Life()))
        ->Append(0.5f, MoveTo(shelves.Content(), shelves.PlaceFor(Shelf(category))));
  }

 private:
  static std::string Name(ShopCategoryType category) {
    switch (category) {
      case ShopCategoryType::Energy:
        return "Energy";
      case ShopCategoryType::SuperCash:
        return "SuperCash";
      case ShopCategoryType::InstantCash:
        return "InstantCash";
      case ShopCategoryType::Chests:
        return "Chests";
      case ShopCategoryType::Boosts:
        return "Boosts";
      case ShopCategoryType::CaptainCash:
        return "CaptainCash";
    }
    throw std::out_of_range("The shop has no such shelf");
  }

  Tweens& _tweening;
  SerialDisposable _scrolling;
};

}  // namespace varnholt
