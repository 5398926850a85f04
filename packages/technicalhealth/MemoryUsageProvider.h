#pragma once
#include <cstdint>

#include "base/performance/PerformanceMetricProvider.h"

namespace varnholt {

// The memory that the game takes, in whole millions of bytes.
struct MemoryUsageProvider {
  // Its own objects.
  static std::int64_t GetRamUsageMb() { return PerformanceMetricProvider::GetRamUsageMb(); }
  static std::int64_t GetTotalAllocatedMemoryMb();  // with pictures, sounds and libraries
  static std::int64_t GetTotalReservedMemoryMb();   // also what it may still fill
};

}  // namespace varnholt
