#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "engine/scene/Stage.h"
#include "engine/views/View.h"
#include "game/island/DockView.h"

namespace varnholt {

// The island and the sea around it, with a berth for each ship.
class IslandView final : public View {
 public:
  IslandView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "IslandView", stage.AddWorld(life, "World").Root()) {
    for (int n = 1; Node* dock = Root().Find("Dock" + std::to_string(n)); ++n)
      _docks.emplace_back(*dock, Part("Pier" + std::to_string(n)));
  }

  // By its number in the order in which they are sold.
  DockView& Dock(std::int32_t index) { return _docks.at(static_cast<std::size_t>(index)); }
  const DockView& Dock(std::int32_t index) const { return _docks.at(static_cast<std::size_t>(index)); }
  Rect GetBounds() const {  // what the camera may show
    const Node& bounds = Part("CameraBounding");
    return {bounds.ToCanvas()(bounds.Area().min), bounds.Size()};
  }
  Node& Ships() const { return Part("Ships"); }  // they sail here: before the piers, behind signs and clouds

  std::vector<Node*> LootSpawnLocations() const {  // where gold may lie
    std::vector<Node*> places;
    for (const auto& place : Part("LootSpawnLocations").Children()) places.push_back(place.get());
    return places;
  }

  Node& MillSails() const { return Part("MillSails"); }              // a quarter turn, picture by picture
  Node& Aloft(const std::string& name) const { return Part(name); }  // a cloud or a gull

 private:
  std::vector<DockView> _docks;
};

}  // namespace varnholt
