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
  EnergyAdIslandController(IDisposer& life, EnergyAdIslandView& view, EnergyAdModel& offer,
                           const EnergyConfig& config, const IAdService& ads, const GameCameraModel& camera,
                           IHudBubbles& bubbles)
      : _life(life),
        _view(view),
        _offer(offer),
        _config(config),
        _ads(ads),
        _camera(camera),
        _bubbles(bubbles) {}
  void Initialize() override {
    _offer.ShouldShowAdPlacement().Subscribe(_life, [this](bool show) { _view.Show(show); });
    _ads.NoAdsModeEnabled().Subscribe(_life, [this](bool noAds) { _view.SetForVideo(!noAds); });
    _view.AdButton().OnClickAsObservable().Subscribe(_life, [this] { _offer.PlayAd(); });
    _bubbles.Add(_life, {.Place = HudBubblePlace::Videos,
                         .Icon = "icon_energy",
                         .IsVisible = CombineUsingAnd(_offer.ShouldShowAdPlacement(),
                                                      _camera.Shows(_view.Theatre(), _life).Negate()),
                         .OnTap = [this] { _offer.PlayAd(); },
                         .Text = ReactiveProperty(EnergyAdTexts::Gain(_config.AdEnergyAmount))});
  }

 private:
  IDisposer& _life;
  EnergyAdIslandView& _view;
  EnergyAdModel& _offer;
  const EnergyConfig& _config;
  const IAdService& _ads;
  const GameCameraModel& _camera;
  IHudBubbles& _bubbles;
};

}  // namespace varnholt
