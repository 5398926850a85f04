#include "game/fleet/docks/DocksData.h"

#include <algorithm>
#include <fmt/format.h>
#include <stdexcept>

#include "game/balance/ImportEntityProvider.h"

namespace varnholt {

DocksData::DocksData(const ImportEntityProvider& tables)
    : _docks(tables.GetEntity<DocksDataEntity>().Params) {
  std::ranges::sort(_docks, {}, &DocksDataEntity::Param::DockId);
  for (std::int32_t dock = 0; dock < GetMaxDocks(); ++dock)
    if (Row(dock).DockId != dock)
      throw std::invalid_argument(fmt::format("DocksData should have dock {} once", dock));
}

}  // namespace varnholt
