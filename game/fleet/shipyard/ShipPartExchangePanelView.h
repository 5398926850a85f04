/*
 * Offers the parts of the exchange panel by purpose: the numbers, two bars for the target, three
 * buttons and the pictures of both ships. It computes nothing about the exchange; the controller
 * brings finished shares and texts. Buttons are handed out read-only, and whether they can be used
 * is set through the SetCan methods.
 */
#pragma once
#include <string>

#include "engine/scene/Particles.h"
#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "game/fleet/ships/ShipVisualUiView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// What is given and what it makes.
class ShipPartExchangePanelView final : public PanelView {
 public:
  ShipPartExchangePanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "ShipPartExchangePanelView"),
        ExchangeShip(Part("ExchangeShip")),
        TargetShip(Part("TargetShip")) {}
  AroundPanel Around() const override { return {}; }

  // The signs are added here, so both numbers come in positive. The gain appears twice: 15 and 3
  // are written as -15, +3 and a plain 3.
  void SetAmount(std::int32_t loss, std::int32_t gain) {
    Part<Text>("LossNumber").SetText("-" + std::to_string(loss));
    Part<Text>("GainNumber").SetText("+" + std::to_string(gain));
    Part<Text>("Amount").SetText(std::to_string(gain));
  }
  void SetOwnedParts(const std::string& text) { Part<Text>("OwnedParts").SetText(text); }
  // A share of the target's cost: 4 parts of 20 are 0.2. The controller doesn't cap it, so it
  // passes 1 when more parts are owned than needed.
  void SetProgress(float progress, const std::string& text) {
    Part<ProgressBar>("TargetProgressBar").SetValue(progress);
    Part<Text>("ProgressText").SetText(text);
  }
  // Where the progress would stand after the chosen exchange, on a bar of its own.
  void SetPotential(float progress) { Part<ProgressBar>("TargetPotentialBar").SetValue(progress); }
  // When not interactable, the button reports taps on a separate observable, which the controller
  // uses to tell the player why.
  void SetCanExchange(bool can) { Part<ReactiveButton>("ExchangeButton").SetInteractable(can); }
  void SetCanDecrease(bool can) { Part<ReactiveButton>("DecreaseButton").SetInteractable(can); }
  void SetCanIncrease(bool can) { Part<ReactiveButton>("IncreaseButton").SetInteractable(can); }
  void Sparkle() { Part<Particles>("Sparkles").Burst(); }

  const IReadOnlyButton& DecreaseButton() const { return Part<ReactiveButton>("DecreaseButton"); }
  const IReadOnlyButton& IncreaseButton() const { return Part<ReactiveButton>("IncreaseButton"); }
  const IReadOnlyButton& ExchangeButton() const { return Part<ReactiveButton>("ExchangeButton"); }

  ShipVisualUiView ExchangeShip, TargetShip;
};

}  // namespace varnholt
