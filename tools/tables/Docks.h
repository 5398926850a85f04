#pragma once
#include <array>
#include <cmath>

#include "tools/tables/Numbers.h"

namespace varnholt::tables {

inline constexpr std::array kDockSizes{1, 1, 2, 2, 3, 4, 1, 2, 3, 4, 1, 2, 3, 4, 3, 4};

// The first one is there from the start. Each further one is dearer than the last by more than the last was.
inline double DockCost(int dock) {
  return dock == 0 ? 0 : Nice(150 * std::pow(3.75, dock - 1) * std::pow(1.06, (dock - 1) * (dock - 1)), 2);
}

}  // namespace varnholt::tables
