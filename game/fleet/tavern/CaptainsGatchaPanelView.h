#pragma once
#include <functional>
#include <string>
#include <utility>

#include "game/fleet/tavern/CaptainPortraitView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// A captain who has been drawn, and what the card does for her or him. Pairs are before and after it.
struct CaptainsGatchaAnimationDto {
  std::int32_t CaptainId = 0;
  std::string CaptainsName;
  varnholt::CaptainAbilityType CaptainAbilityType = {};
  std::int32_t Level = 0, Stars = 0;
  std::string StarsText, Description;
  std::pair<std::string, std::string> Cards;
  std::pair<float, float> CardProgressPair;
};

// The tavern's door, and a card before it that waits to be turned.
class CaptainsGatchaPanelView final : public PanelView {
 public:
  CaptainsGatchaPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "CaptainsGatchaPanelView"),
        _tools(loader.Tools()),
        _captain(Part("Captain"), _tools) {}
  AroundPanel Around() const override {
    return {HudState{.IdleCash = HudStateItem::Hidden, .CaptainCash = HudStateItem::HudOverlay},
            BottomHudState()};
  }

  void SetBuyText(const std::string& text) { Part<Text>("BuyText").SetText(text); }
  void SetCanBuy(bool canBuy) { Part<ReactiveButton>("BuyButton").SetInteractable(canBuy); }
  const IReadOnlyButton& BuyButton() const { return Part<ReactiveButton>("BuyButton"); }
  const IReadOnlyButton& LootTableButton() const { return Part<ReactiveButton>("LootTableButton"); }
  const IReadOnlyButton& TapToContinueButton() const { return Part<ReactiveButton>("TapToContinueButton"); }

  void AnimateReceivingGatcha(const CaptainsGatchaAnimationDto& captain, std::function<void()> onComplete);
  void FastForward();
  void Reset();  // the next card waits

 private:
  void ShowCard(const CaptainsGatchaAnimationDto& captain);
  void SetRevealing(bool revealing);

  const Toolkit& _tools;
  CaptainPortraitView _captain;
  SerialDisposable _animation;
  Ref<Tween> _sequence;
};

}  // namespace varnholt
