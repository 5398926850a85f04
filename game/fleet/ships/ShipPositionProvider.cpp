#include "game/fleet/ships/ShipPositionProvider.h"

#include <algorithm>

namespace varnholt {

// A ship that was just bought may not be known to any dock yet: she gets the one that waits for her.
std::int32_t ShipPositionProvider::Dock() const {
  const auto find = [this](auto matches) { return std::ranges::find_if(_ownDocks.DocksPool(), matches); };
  const auto end = _ownDocks.DocksPool().end();
  auto dock = find([this](const auto& d) { return d->DockedShipId().Value() == _ship.Id(); });
  if (dock == end)
    dock = find([this](const auto& d) {
      return d->IsFree() && d->DockSize() == _shipTable.GetShipSizeType(_ship.ShipType());
    });
  return dock == end ? 0 : (*dock)->DockIndex();
}

Berth ShipPositionProvider::Find() const {
  const DockView& dock = _island.Dock(Dock());
  return {dock.ShipPosition(), dock.DockWayPoint(), dock.DockOrientation()};
}

}  // namespace varnholt
