#pragma once
#include <optional>
#include <string>

#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"
#include "game/fleet/ships/ShipVisualUiView.h"
#include "game/screen/texts/FloatingTextView.h"
#include "game/screen/texts/InlineIcons.h"

namespace varnholt {

// The next step, pinned above the bottom bar, and a ship that lies idle. A tap leads there.
class NextStepView final : public View {
 public:
  NextStepView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "NextStepView", stage.AddCanvas(life, "NextStep", SortingLayer::HudUnderlay).Root()),
        _done(Part("Done"), loader.Tools().tweening),
        _idleShip(Part("IdleShip/Ship")) {}

  Node& Slip() const { return Part("Slip"); }
  const IReadOnlyButton& Lead() const { return Part<ReactiveButton>("Slip"); }
  void SetStep(const std::string& icon, const std::string& text) {
    Part<Text>("Slip/Icon").SetText(InlineIcons::GetInLineSprite(icon));
    Part<Text>("Slip/Text").SetText(text);
  }
  void CheckOff() { _done.PlayFloatingTextAnimation(InlineIcons::GetInLineSprite("icon_check"), {}); }
  void SetProgress(std::optional<float> progress) {  // what is done at once shows none
    Part("Slip/Progress").SetVisible(progress.has_value());
    Part<ProgressBar>("Slip/Progress").SetValue(progress.value_or(0));
    Part("Slip/Text").SetPosition({Part("Slip/Text").Position().x, progress ? 18.f : 2.f});
  }

  const IReadOnlyButton& LeadToIdleShip() const { return Part<ReactiveButton>("IdleShip"); }
  void SetIdleShip(const ShipSprites& ship) { _idleShip.SetShipSpriteVisual(ship); }
  void SetIdleShipVisible(bool visible) { Part("IdleShip").SetVisible(visible); }

 private:
  MultipleFloatingTextView _done;
  ShipVisualUiView _idleShip;
};

}  // namespace varnholt
