#include "game/fleet/ships/ShipVisualUiView.h"

#include <algorithm>

namespace varnholt {

void ShipVisualUiView::SetShipSpriteVisual(const ShipSprites& ship, FacingDirection facing,
                                           bool rewardsVisible) {
  _ship.Show(ship);
  _ship.Turn(facing);
  _ship.SetCargoVisible(rewardsVisible);
  const Sprite& hull = ship.Hull(FacesUp(facing));
  const Vec2 room = _frame.Area().size;
  const float scale = std::min(room.x / hull.size.x, room.y / hull.size.y);
  const Vec2 keel = (hull.pivot - Vec2{0.5f, 0.5f}) * hull.size;  // from the middle of her picture
  _stand.SetScale({scale, scale});
  _stand.SetPosition(Vec2{IsMirrored(facing) ? -keel.x : keel.x, keel.y} * scale);
}

}  // namespace varnholt
