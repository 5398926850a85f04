#pragma once
#include "engine/views/ViewPart.h"
#include "game/fleet/ships/ShipVisualUiView.h"
#include "game/rewards/chests/ShipPartRewardItemPayload.h"

namespace varnholt {

// A card with parts of one ship, and how far the player has come with her.
class PartsCardView final : public ViewPart {
 public:
  explicit PartsCardView(Node& card) : ViewPart(card), _ship(Part("Ship")) {}

  void Show(const ShipPartRewardItemPayload& parts);
  void SetParts(float parts, std::int32_t needed);  // the bar fills smoothly, the text has whole parts
  void SetReady(bool ready) { Ready().SetVisible(ready); }
  Node& Ready() const { return Part("Ready"); }

 private:
  ShipVisualUiView _ship;
};

}  // namespace varnholt
