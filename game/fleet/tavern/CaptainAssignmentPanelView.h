#pragma once
#include "engine/ui/ScrollView.h"
#include "game/fleet/ships/ShipStatsView.h"
#include "game/fleet/ships/ShipVisualUiView.h"
#include "game/fleet/tavern/CaptainPortraitView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// Who takes the helm of one ship.
class CaptainAssignmentPanelView final : public PanelView {
 public:
  CaptainAssignmentPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "CaptainAssignmentPanelView"),
        Captain(Part("Current/Captain"), loader.Tools()),
        Ship(Part("SelectedShip")),
        Speed(Part("SpeedStatsView"), loader.Tools().tweens),
        Capacity(Part("CapacityStatsView"), loader.Tools().tweens),
        Production(Part("ProductionStatsView"), loader.Tools().tweens),
        _list(Part<ScrollView>("CaptainsScroll")) {}
  AroundPanel Around() const override { return {}; }

  void SetShipName(const std::string& text) { Part<Text>("ShipName").SetText(text); }
  // What the captain at the helm can do; empty: nobody is there.
  void SetCurrentCaptain(const std::string& ability) {
    Part<Text>("Current/AbilityDescription").SetText(ability);
    Part("Current/AssignButton").SetVisible(!ability.empty());
  }
  const IReadOnlyButton& UnassignButton() const { return Part<ReactiveButton>("Current/AssignButton"); }

  Node& Items() const { return _list.Content(); }
  void ScrollToTop() { _list.ScrollToTop(); }
  void SetNobodyElse(bool nobody) { Part("NobodyElse").SetVisible(nobody); }

  CaptainPortraitView Captain;  // at the helm
  ShipVisualUiView Ship;
  ShipStatsView Speed, Capacity, Production;

 private:
  ScrollView& _list;
};

}  // namespace varnholt
