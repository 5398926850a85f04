#pragma once
#include <vector>

#include "game/harbour/DockModel.h"

namespace varnholt {

// All places for docks on the island, bought or not, in the order in which they are sold.
class DockPool {
 public:
  DockPool(const DocksData& dockTable, const DockModel::Factory& make) {
    for (std::int32_t index = 0; index < dockTable.GetMaxDocks(); ++index) _docks.push_back(make(index));
  }
  DockModel& operator[](std::int32_t index) const { return *_docks.at(static_cast<std::size_t>(index)); }
  std::int32_t Count() const { return static_cast<std::int32_t>(_docks.size()); }

 private:
  std::vector<std::shared_ptr<DockModel>> _docks;
};

}  // namespace varnholt
