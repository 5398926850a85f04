#pragma once
#include <string>
#include <vector>

#include "engine/scene/Node.h"
#include "game/ships/FacingDirection.h"

namespace varnholt {

// A dock on the island: where a ship lies, and the way she takes out to sea.
class DockView {
 public:
  explicit DockView(Node& dock);

  Node& Root() const { return _dock; }
  Vec2 UiPosition() const { return Place(_dock); }
  Vec2 ShipPosition() const { return Place(_ship); }
  std::vector<Vec2> DockWayPoint() const;    // from the dock outwards
  FacingDirection DockOrientation() const {  // a docked ship looks to where she leaves
    return ToFourWayFacingDirection(Place(*_way.front()) - Place(_ship));
  }

 private:
  static Vec2 Place(const Node& node) { return node.ToCanvas().at; }

  Node &_dock, &_ship;
  std::vector<const Node*> _way;
};

}  // namespace varnholt
