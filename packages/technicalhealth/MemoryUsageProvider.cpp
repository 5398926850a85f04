#include "packages/technicalhealth/MemoryUsageProvider.h"

#include <fstream>
#include <unistd.h>

namespace varnholt {
namespace {

struct Pages {
  std::int64_t all = 0, resident = 0, shared = 0, code = 0, libraries = 0, data = 0;
};

Pages Count() {
  Pages pages;
  std::ifstream("/proc/self/statm") >> pages.all >> pages.resident >> pages.shared >> pages.code >>
      pages.libraries >> pages.data;
  return pages;
}

std::int64_t Megabytes(std::int64_t pages) { return pages * sysconf(_SC_PAGESIZE) / 1'000'000; }

}  // namespace

std::int64_t MemoryUsageProvider::GetTotalAllocatedMemoryMb() { return Megabytes(Count().resident); }
std::int64_t MemoryUsageProvider::GetTotalReservedMemoryMb() { return Megabytes(Count().data); }

}  // namespace varnholt
