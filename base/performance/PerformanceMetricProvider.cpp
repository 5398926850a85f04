#include "base/performance/PerformanceMetricProvider.h"

#include <malloc.h>

namespace varnholt {

std::int32_t PerformanceMetricProvider::GetRamUsageMb() const {
  const auto held = mallinfo2();
  return static_cast<std::int32_t>((held.uordblks + held.hblkhd) / 1'000'000);  // small blocks and large ones
}

}  // namespace varnholt
