#pragma once
#include "engine/scene/Stage.h"
#include "engine/views/View.h"
#include "game/hud/ResourcesHudView.h"
#include "game/panels/HudState.h"

namespace varnholt {

// The counters. They lie over or under the panels.
class CountersView final : public View {
 public:
  CountersView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "CountersView", stage.AddCanvas(life, "Counters", SortingLayer::HudOverlay).Root()),
        _stage(stage),
        _cash(Part("Cash")),
        _idleCash(Part("IdleCash")) {}
  ResourcesHudView& Cash() { return _cash; }
  ResourcesHudView& IdleCash() { return _idleCash; }
  Node& Coins() const { return Part("Coins"); }  // they fly to the chest
  void SetState(HudStateItem state) {
    SetVisible(state != HudStateItem::Hidden);
    _stage.MoveTo(state == HudStateItem::HudUnderlay ? SortingLayer::HudUnderlay
                  : state == HudStateItem::Overlay   ? SortingLayer::Overlay
                                                     : SortingLayer::HudOverlay,
                  *Root().OnCanvas());
  }

 private:
  Stage& _stage;
  ResourcesHudView _cash, _idleCash;
};

}  // namespace varnholt
