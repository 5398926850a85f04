#pragma once
#include <cstdint>

namespace varnholt {

// The memory that the game takes at this moment, in whole millions of bytes.
class MemoryUsageProvider {
 public:
  MemoryUsageProvider();
  std::int64_t GetRamUsageMb() const { return _used; }
  std::int64_t GetTotalAllocatedMemoryMb() const { return _used; }     // the game has no other kind of memory
  std::int64_t GetTotalReservedMemoryMb() const { return _reserved; }  // with what is free to be used again

 private:
  std::int64_t _used, _reserved;
};

}  // namespace varnholt
