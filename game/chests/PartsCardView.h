#pragma once
#include "engine/scene/Node.h"
#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "game/chests/ShipPartRewardItemPayload.h"
#include "game/ships/ShipVisualUiView.h"

namespace varnholt {

// A card with parts of one ship, and how far the player has come with her.
class PartsCardView {
 public:
  explicit PartsCardView(Node& card) : _card(card), _ship(*card.Find("Ship")) {}

  void Show(const ShipPartRewardItemPayload& parts);
  void SetParts(float parts, std::int32_t needed);  // whole ones are told
  void SetReady(bool ready) { _card.Find("Ready")->SetVisible(ready); }
  Node& Root() const { return _card; }
  Node& Ready() const { return *_card.Find("Ready"); }

 private:
  Text& Line(const char* name) const { return *_card.Find(name)->Get<Text>(); }
  Node& _card;
  ShipVisualUiView _ship;
};

}  // namespace varnholt
