#pragma once
#include "game/hud/HudLayers.h"
#include "game/hud/IHudBubbles.h"

namespace varnholt {

// Room for the bubbles over the island, under the panels.
class HudBubblesView final : public View {
 public:
  HudBubblesView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "HudBubblesView", stage.AddCanvas(life, "Bubbles", SortingLayer::HudUnderlay).Root()) {}
  Node& Place(HudBubblePlace place) const {
    return Part(place == HudBubblePlace::Missions       ? "Missions"
                : place == HudBubblePlace::DailyRewards ? "DailyRewards"
                                                        : "Offers");
  }
};

// Room for the bubbles of what a video gives. They have a canvas of their own, as some panels keep them in
// sight.
class AdBubblesView final : public View {
 public:
  AdBubblesView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "AdBubblesView", stage.AddCanvas(life, "AdBubbles", SortingLayer::HudUnderlay).Root()),
        _stage(stage) {}
  Node& Place() const { return Part("Videos"); }
  void SetState(HudStateItem state) { ShowOnLayer(_stage, *this, {state}); }

 private:
  Stage& _stage;
};

}  // namespace varnholt
