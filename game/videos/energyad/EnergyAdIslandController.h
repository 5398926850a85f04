/*
 * Joins the energy offer's model with the theatre on the island and a bubble in the HUD. The model
 * alone decides when the offer stands, and both places follow the same property. A tap on either
 * leads to the same PlayAd.
 */
#pragma once
#include "base/reactive/CombineLatest.h"
#include "game/hud/IHudBubbles.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/videos/energyad/EnergyAdIslandView.h"
#include "game/videos/energyad/EnergyAdModel.h"

namespace varnholt {

// Offers energy on the island, and in a bubble for whoever looks elsewhere.
class EnergyAdIslandController final : public IInitializable {
 public:
  EnergyAdIslandController(IDisposer& life, EnergyAdIslandView& view, EnergyAdModel& energyAd,
                           const EnergyConfig& energyRules, const IAdService& ads,
                           const GameCameraModel& camera, IHudBubbles& bubbles)
      : _life(life),
        _view(view),
        _energyAd(energyAd),
        _energyRules(energyRules),
        _ads(ads),
        _camera(camera),
        _bubbles(bubbles) {}
  void Initialize() override {
    _energyAd.ShouldShowAdPlacement().Subscribe(_life, [this](bool show) { _view.Show(show); });
    // Without videos the offer stays, and only the sign for the video goes.
    _ads.NoAdsModeEnabled().Subscribe(_life, [this](bool noAds) { _view.SetForVideo(!noAds); });
    _view.AdButton().OnClickAsObservable().Subscribe(_life, [this] { _energyAd.PlayAd(); });
    // The bubble needs both: an offer that stands, and a theatre out of the camera's sight. When
    // the player looks at the theatre, the bubble gives way to it.
    _bubbles.Add(_life, {.Place = HudBubblePlace::Videos,
                         .Icon = "icon_energy",
                         .IsVisible = CombineUsingAnd(_energyAd.ShouldShowAdPlacement(),
                                                      _camera.Shows(_view.Theatre(), _life).Negate()),
                         .OnTap = [this] { _energyAd.PlayAd(); },
                         .Text = ReactiveProperty(EnergyAdTexts::Gain(_energyRules.AdEnergyAmount))});
  }

 private:
  IDisposer& _life;
  EnergyAdIslandView& _view;
  EnergyAdModel& _energyAd;
  const EnergyConfig& _energyRules;
  const IAdService& _ads;
  const GameCameraModel& _camera;
  IHudBubbles& _bubbles;
};

}  // namespace varnholt
