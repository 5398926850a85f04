#include "game/fleet/docks/DocksPoolPersistence.h"

#include <algorithm>
#include <fmt/format.h>
#include <stdexcept>

namespace varnholt {

DocksPoolPersistence::DocksPoolPersistence(IDisposer& life, DocksPoolSavegame& savegame,
                                           const DocksData& dockTable, IAnalyticsLogger& diary)
    : _life(life),
      _savegame(savegame),
      _dockTable(dockTable),
      _diary(diary),
      _count(ToProperty(_docks.ObserveCountChanged(true), life)) {
  for (DockSavegame& dock : savegame.DockSavegames) {
    const std::int32_t index = _docks.Count();
    const auto size = static_cast<SizeType>(dock.DockSize);
    // No ship would fit, and no sign could name it.
    if (size < SizeType::S || size > SizeType::XL)
      dock.DockSize = static_cast<std::int32_t>(dockTable.GetDockType(index));
    _docks.Add(std::make_shared<DockPersistence>(life, dock, index));
  }
}

DockPersistence& DocksPoolPersistence::GetDockPersistence(std::int32_t index) const {
  return *_docks[static_cast<std::size_t>(index)];
}

DockPersistence& DocksPoolPersistence::GetFirstAvailableDockFor(SizeType shipSize) const {
  const auto dock = std::ranges::find_if(
      _docks, [shipSize](const Dock& d) { return d->DockSize() == shipSize && d->IsFree(); });
  if (dock == _docks.end())
    throw std::logic_error(fmt::format("No dock of size {} is free", static_cast<std::int32_t>(shipSize)));
  return **dock;
}

std::int32_t DocksPoolPersistence::GetDockIndex(std::string_view shipId) const {
  const auto dock =
      std::ranges::find_if(_docks, [shipId](const Dock& d) { return d->DockedShipId().Value() == shipId; });
  if (dock == _docks.end()) throw std::logic_error(fmt::format("The ship {} lies in no dock", shipId));
  return (*dock)->DockIndex();
}

DockPersistence& DocksPoolPersistence::AddDock() {
  const std::int32_t index = _docks.Count();
  const SizeType size = _dockTable.GetDockType(index);
  DockSavegame& record =
      _savegame.DockSavegames.emplace_back(DockSavegame{static_cast<std::int32_t>(size), ""});
  const auto dock = std::make_shared<DockPersistence>(_life, record, index);
  _docks.Add(dock);
  _diary.LogDockBought(index + 1);
  return *dock;
}

}  // namespace varnholt
