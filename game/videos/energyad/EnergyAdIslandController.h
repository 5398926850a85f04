#pragma once
#include "game/hud/IHudBubbles.h"
#include "game/videos/energyad/EnergyAdIslandView.h"
#include "game/videos/energyad/EnergyAdModel.h"

namespace varnholt {

// Offers energy on the island, and in a bubble for whoever looks elsewhere.
class EnergyAdIslandController final : public IInitializable {
 public:
  EnergyAdIslandController(IDisposer& life, EnergyAdIslandView& view, EnergyAdModel& offer,
                           const EnergyConfig& config, IHudBubbles& bubbles)
      : _life(life), _view(view), _offer(offer), _config(config), _bubbles(bubbles) {}
  void Initialize() override {
    _offer.ShouldShowAdPlacement().Subscribe(_life, [this](bool show) { _view.Show(show); });
    _view.AdButton().OnClickAsObservable().Subscribe(_life, [this] { _offer.PlayAd(); });
    _bubbles.Add(_life, {.Place = HudBubblePlace::Videos,
                         .Icon = "icon_energy",
                         .IsVisible = _offer.ShouldShowAdPlacement(),
                         .OnTap = [this] { _offer.PlayAd(); },
                         .Text = ReactiveProperty(EnergyAdTexts::Gain(_config.AdEnergyAmount))});
  }

 private:
  IDisposer& _life;
  EnergyAdIslandView& _view;
  EnergyAdModel& _offer;
  const EnergyConfig& _config;
  IHudBubbles& _bubbles;
};

}  // namespace varnholt
