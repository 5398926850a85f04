/*
 * Lets a controller fill an inventory card and hear its taps without knowing the nodes inside. The
 * setters look up their part by name on each call and write straight to it, so the card keeps no
 * copy of what it shows.
 */
#pragma once
#include "engine/render/ISprites.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"
#include "game/fleet/ships/ShipVisualUiView.h"

namespace varnholt {

// The card of a ship that waits for a dock.
class InventoryShipItemView final : public View {
 public:
  // The base comes first because Part looks inside the view that it loads.
  InventoryShipItemView(const ViewLoader& loader, Node& parent)
      : View(loader, "InventoryShipItemView", parent), Ship(Part("Ship")), _sprites(loader.Tools().sprites) {}

  void SetShipName(const std::string& text) { Part<Text>("ShipName").SetText(text); }
  void SetLevelText(const std::string& text) { Part<Text>("LevelText").SetText(text); }
  void SetProductionValue(const std::string& text) { Part<Text>("ProductionValue").SetText(text); }
  void SetSelected(bool selected) { Part("IsSelected").SetVisible(selected); }
  void SetAbility(const std::string& icon) {  // of the captain on board; empty: there is none
    // With no icon the part is just hidden and keeps its old picture, so the sprites are never
    // asked for an empty name.
    Part("Ability").SetVisible(!icon.empty());
    if (!icon.empty()) Part<Picture>("Ability").Show(_sprites.Find(icon));
  }
  const IReadOnlyButton& CardButton() const { return Part<ReactiveButton>("CardButton"); }

  ShipVisualUiView Ship;

 private:
  const ISprites& _sprites;
};

}  // namespace varnholt
