/*
 * Carries the model's signals to the view, and the player's taps back to the model. The model says
 * when the ship arrives and leaves; the view sails her and reports when she is in. Both the ship's
 * own button and the bubble end in the same PlayAd.
 */
#pragma once
#include "base/reactive/CombineLatest.h"
#include "game/hud/IHudBubbles.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/videos/cashship/InstantCashAdShipModel.h"
#include "game/videos/cashship/InstantCashAdShipView.h"

namespace varnholt {

// Has the ship come and go. While she lies here a bubble tells it to whoever looks elsewhere.
class InstantCashAdShipController final : public IInitializable {
 public:
  InstantCashAdShipController(IDisposer& life, InstantCashAdShipView& view, InstantCashAdShipModel& cashShip,
                              const IAdService& ads, const GameCameraModel& camera, IHudBubbles& bubbles)
      : _life(life), _view(view), _cashShip(cashShip), _ads(ads), _camera(camera), _bubbles(bubbles) {}
  void Initialize() override {
    // One formatted stream feeds both the speech bubble at the ship and the HUD bubble, so the two
    // show the same sum.
    const Observable<std::string> amount =
        _cashShip.InstantCashAmount().Select([](double gold) { return NumberFormatter::MinifyFormat(gold); });
    amount.Subscribe(_life, [this](const std::string& gold) { _view.SetAmount(gold); });
    _ads.NoAdsModeEnabled().Subscribe(_life, [this](bool noAds) { _view.SetForVideo(!noAds); });
    _view.AdButton().OnClickAsObservable().Subscribe(_life, [this] { _cashShip.PlayAd(); });
    // Set only once the voyage in has ended, so no bubble calls the player to a ship still under
    // way.
    _cashShip.InstantCashAdShipIsArriving().Subscribe(
        _life, [this] { _view.SailIn([this] { _hasArrived.Set(true); }); });
    _cashShip.ShouldSailAway().Subscribe(_life, [this] {
      // Cleared before she turns, so the bubble goes at once and not after the voyage out.
      _hasArrived.Set(false);
      _view.SailAway();
    });
    _bubbles.Add(_life,
                 {.Place = HudBubblePlace::Videos,
                  .Icon = "icon_coin",
                  .IsVisible = CombineUsingAnd(_hasArrived, _camera.Shows(_view.Ship(), _life).Negate()),
                  .OnTap = [this] { _cashShip.PlayAd(); },
                  .Text = amount});
  }

 private:
  IDisposer& _life;
  InstantCashAdShipView& _view;
  InstantCashAdShipModel& _cashShip;
  const IAdService& _ads;
  const GameCameraModel& _camera;
  IHudBubbles& _bubbles;
  ReactiveProperty<bool> _hasArrived;
};

}  // namespace varnholt
