#include <cmath>

#include "game/balance/DockConfig.h"
#include "game/balance/DocksDataEntity.h"
#include "tools/tables/Numbers.h"
#include "tools/tables/Output.h"

namespace varnholt::tables {
namespace {

constexpr std::int32_t kSizes[]{1, 1, 2, 2, 3, 4, 1, 2, 3, 4, 1, 2, 3, 4, 3, 4};

// The first one is there from the start. The step from each to the next is larger than the one before.
double Cost(std::int32_t dock) {
  return dock == 0 ? 0 : Nice(150 * std::pow(3.75, dock - 1) * std::pow(1.09, (dock - 1) * (dock - 1)), 2);
}

}  // namespace

void WriteDocks(const Output& output) {
  std::vector<DocksDataEntity::Param> docks;
  for (const std::int32_t size : kSizes) {
    const auto dock = static_cast<std::int32_t>(docks.size());
    docks.push_back({.DockId = dock, .Cost = Cost(dock), .Size = size});
  }
  output.Table<DocksDataEntity>(docks);
  output.Config(DockConfig{.ForcedAdStartsOnDockPosition = 99});  // no dock ever asks for a video
}

}  // namespace varnholt::tables
