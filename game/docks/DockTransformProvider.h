#pragma once
#include "game/island/IslandView.h"

namespace varnholt {

// Where on the island a dock is, for whoever wants to look at it.
class DockTransformProvider {
 public:
  explicit DockTransformProvider(const IslandView& island) : _island(island) {}
  Node& GetDock(std::int32_t dockIndex) const {
    return _island.DocksViews().at(static_cast<std::size_t>(dockIndex)).Root();
  }

 private:
  const IslandView& _island;
};

}  // namespace varnholt
