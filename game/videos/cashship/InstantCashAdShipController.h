#pragma once
#include "game/hud/IHudBubbles.h"
#include "game/videos/cashship/InstantCashAdShipModel.h"
#include "game/videos/cashship/InstantCashAdShipView.h"

namespace varnholt {

// Has the ship come and go. While she lies here a bubble tells it to whoever looks elsewhere.
class InstantCashAdShipController final : public IInitializable {
 public:
  InstantCashAdShipController(IDisposer& life, InstantCashAdShipView& view, InstantCashAdShipModel& offer,
                              IHudBubbles& bubbles)
      : _life(life), _view(view), _offer(offer), _bubbles(bubbles) {}
  void Initialize() override {
    const Observable<std::string> amount =
        _offer.InstantCashAmount().Select([](double gold) { return NumberFormatter::MinifyFormat(gold); });
    amount.Subscribe(_life, [this](const std::string& gold) { _view.SetAmount(gold); });
    _view.AdButton().OnClickAsObservable().Subscribe(_life, [this] { _offer.PlayAd(); });
    _offer.InstantCashAdShipIsArriving().Subscribe(
        _life, [this] { _view.SailIn([this] { _hasArrived.Set(true); }); });
    _offer.ShouldSailAway().Subscribe(_life, [this] {
      _hasArrived.Set(false);
      _view.SailAway();
    });
    _bubbles.Add(_life, {.Place = HudBubblePlace::Videos,
                         .Icon = "icon_coin",
                         .IsVisible = _hasArrived,
                         .OnTap = [this] { _offer.PlayAd(); },
                         .Text = amount});
  }

 private:
  IDisposer& _life;
  InstantCashAdShipView& _view;
  InstantCashAdShipModel& _offer;
  IHudBubbles& _bubbles;
  ReactiveProperty<bool> _hasArrived;
};

}  // namespace varnholt
