#include "packages/technicalhealth/MemoryUsageProvider.h"

#include <malloc.h>

namespace varnholt {

MemoryUsageProvider::MemoryUsageProvider() {
  const auto held = mallinfo2();
  const auto megabytes = [&held](std::size_t smallBlocks) {
    return static_cast<std::int64_t>((smallBlocks + held.hblkhd) / 1'000'000);
  };
  _used = megabytes(held.uordblks);
  _reserved = megabytes(held.arena);
}

}  // namespace varnholt
