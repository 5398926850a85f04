#pragma once
#include <optional>
#include <string>

#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"
#include "game/fleet/ships/ShipVisualUiView.h"

namespace varnholt {

// The card of a ship that can be sent into battle.
class PlayerShipSelectionItem final : public View {
 public:
  PlayerShipSelectionItem(const ViewLoader& loader, Node& parent)
      : View(loader, "PlayerShipSelectionItem", parent), Ship(Part("Ship")) {}

  IButton& SelectionButton() const { return *Root().Get<ReactiveButton>(); }
  Node& TutorialArrowPosition() const { return Part("TutorialArrow"); }
  void SetSelected(bool selected) {
    for (const char* part : {"Chosen", "Mark"}) Part(part).SetVisible(selected);
  }
  void SetLevel(const std::string& text) { Part<Text>("LevelText").SetText(text); }
  void SetStats(const std::string& text) { Part<Text>("Stats").SetText(text); }
  void SetAbility(const Sprite* icon) {  // null: nobody on board can do anything in battle
    Part("Ability").SetVisible(icon);
    if (icon) Part<Picture>("Ability").Show(*icon);
  }
  void SetHealthPercent(std::optional<float> share) {  // none: she begins each battle as good as new
    Part("Health").SetVisible(share.has_value());
    Part<ProgressBar>("Health").SetValue(share.value_or(1));
  }
  void SetDead(bool dead) {
    Part("Dead").SetVisible(dead);
    SelectionButton().SetInteractable(!dead);
  }

  ShipVisualUiView Ship;
};

}  // namespace varnholt
