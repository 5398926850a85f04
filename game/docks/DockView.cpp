#include "game/docks/DockView.h"

#include <stdexcept>

namespace varnholt {
namespace {

Node& PartOf(Node& dock, const std::string& name) {
  if (Node* part = dock.Find(name)) return *part;
  throw std::runtime_error("views/IslandView.xml: " + dock.Name() + " has no part \"" + name + "\"");
}

}  // namespace

DockView::DockView(Node& dock)
    : _dock(dock), _ship(PartOf(dock, "ShipPosition")), _way{&PartOf(dock, "Way1")} {
  while (const Node* next = dock.Find("Way" + std::to_string(_way.size() + 1))) _way.push_back(next);
}

std::vector<Vec2> DockView::DockWayPoint() const {
  std::vector<Vec2> way;
  for (const Node* node : _way) way.push_back(Place(*node));
  return way;
}

}  // namespace varnholt
