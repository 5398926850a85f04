#pragma once
#include <algorithm>

#include "game/ships/ShipPicture.h"

namespace varnholt {

// A ship in a panel or on a card, as large as the frame has room for her. A view makes one from the node that
// is the frame:
//   ShipVisualUiView _ship{Part("Ship")};
class ShipVisualUiView {
 public:
  explicit ShipVisualUiView(Node& frame)
      : _frame(frame), _stand(frame.AddChild("Stand")), _ship(_stand.AddChild("Ship")) {}

  void SetShipSpriteVisual(const ShipSprites& ship, FacingDirection facing = FacingDirection::DownLeft,
                           bool rewardsVisible = false) {
    _ship.Show(ship, facing);
    _ship.SetRewardsVisible(rewardsVisible);
    const Sprite& hull = FacesUp(facing) ? *ship.Hull().FaceUp : *ship.Hull().FaceDown;
    const float scale = std::min(_frame.Size().x / hull.size.x, _frame.Size().y / hull.size.y);
    const Vec2 middle = (hull.pivot - Vec2{0.5f, 0.5f}) * hull.size;
    _stand.SetScale({scale, scale});
    _stand.SetPosition(Vec2{IsMirrored(facing) ? -middle.x : middle.x, middle.y} * scale);
  }
  // She is not the player's yet: only her shadow can be seen.
  void SetLocked(bool locked) { _ship.SetColor(locked ? Color::Rgb(0x1D2A4A) : Color{}); }

 private:
  Node &_frame, &_stand;
  ShipPicture _ship;
};

}  // namespace varnholt
