#pragma once
#include "game/fleet/ships/ShipPicture.h"

namespace varnholt {

// A ship in a panel or on a card, as large as the frame has room for her. A view makes one from the node that
// is the frame:
//   ShipVisualUiView _ship{Part("Ship")};
class ShipVisualUiView {
 public:
  explicit ShipVisualUiView(Node& frame)
      : _frame(frame), _stand(frame.AddChild("Stand")), _ship(_stand.AddChild("Ship")) {}

  void SetShipSpriteVisual(const ShipSprites& ship, FacingDirection facing = FacingDirection::DownLeft,
                           bool rewardsVisible = false);
  void SetLevel(std::int32_t level) { _ship.SetLevel(level); }
  // She is not the player's yet: only her shape can be seen.
  void SetLocked(bool locked) { _ship.SetColor(locked ? Color::Rgb(0x1D2A4A) : Color{}); }

 private:
  Node &_frame, &_stand;
  ShipPicture _ship;
};

}  // namespace varnholt
