/*
 * Holds the cost and size of the docks, one row of DocksData.csv per dock.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// Price and size of each dock.
struct DocksDataEntity {
  static constexpr const char* kTable = "DocksData";
  struct Param {
    std::int32_t DockId = 0;
    // A double can hold costs beyond 2147483647, where Size would end.
    double Cost = 0;
    std::int32_t Size = 0;
    void Tell(Fields& f) {
      f("DockId", DockId);
      f("Cost", Cost);
      f("Size", Size);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
