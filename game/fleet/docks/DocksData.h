#pragma once
#include <cstdint>
#include <vector>

#include "game/balance/DocksDataEntity.h"
#include "game/balance/SizeType.h"

namespace varnholt {

class ImportEntityProvider;

// The docks the island has room for. Asking for one beyond the last throws.
class DocksData {
 public:
  explicit DocksData(const ImportEntityProvider& tables);

  std::int32_t GetMaxDocks() const { return static_cast<std::int32_t>(_docks.size()); }
  SizeType GetDockType(std::int32_t dock) const { return static_cast<SizeType>(Row(dock).Size); }
  double GetBuyCost(std::int32_t dock) const { return Row(dock).Cost; }
  static const char* GetDockNameLocaKey(SizeType size) {
    constexpr const char* kNames[] = {"SmallDock", "MediumDock", "LargeDock", "HugeDock"};
    return kNames[static_cast<std::size_t>(size) - 1];
  }

 private:
  const DocksDataEntity::Param& Row(std::int32_t dock) const {
    return _docks.at(static_cast<std::size_t>(dock));
  }
  std::vector<DocksDataEntity::Param> _docks;  // by their DockId
};

}  // namespace varnholt
