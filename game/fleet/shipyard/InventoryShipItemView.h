#pragma once
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"
#include "game/fleet/ships/ShipVisualUiView.h"

namespace varnholt {

// The card of a ship that waits for a dock.
class InventoryShipItemView final : public View {
 public:
  InventoryShipItemView(const ViewLoader& loader, Node& parent)
      : View(loader, "InventoryShipItemView", parent), Ship(Part("Ship")) {}

  void SetShipName(const std::string& text) { Part<Text>("ShipName").SetText(text); }
  void SetLevelText(const std::string& text) { Part<Text>("LevelText").SetText(text); }
  void SetProductionValue(const std::string& text) { Part<Text>("ProductionValue").SetText(text); }
  void SetSelected(bool selected) { Part("IsSelected").SetVisible(selected); }
  void SetCaptainVisible(bool visible) { Part("Captain").SetVisible(visible); }
  const IReadOnlyButton& CardButton() const { return Part<ReactiveButton>("CardButton"); }

  ShipVisualUiView Ship;
};

}  // namespace varnholt
