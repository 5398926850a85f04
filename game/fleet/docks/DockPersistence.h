#pragma once
#include <cstdint>
#include <string>

#include "base/reactive/ReactiveExtensions.h"
#include "game/balance/SizeType.h"
#include "game/fleet/docks/DockSavegame.h"

namespace varnholt {

// A dock of the player's, as the savegame knows it. The ship that is set here lies in it from now on.
class DockPersistence {
 public:
  DockPersistence(IDisposer& life, DockSavegame& record, std::int32_t index)
      : _record(record), _index(index), _dockedShipId(Remembered(life, record.DockedShipId)) {}

  // Empty while the dock is free.
  const ReactiveProperty<std::string>& DockedShipId() const { return _dockedShipId; }
  SizeType DockSize() const { return static_cast<SizeType>(_record.DockSize); }
  std::int32_t DockIndex() const { return _index; }
  bool IsFree() const { return _dockedShipId.Value().empty(); }

 private:
  const DockSavegame& _record;
  std::int32_t _index;
  ReactiveProperty<std::string> _dockedShipId;
};

}  // namespace varnholt
