#pragma once
#include <chrono>
#include <cstdint>

namespace varnholt {

class PerformanceMetricProvider {
 public:
  float GetMillisecondsSinceStart() const {  // real ones
    return std::chrono::duration<float, std::milli>(std::chrono::steady_clock::now() - _start).count();
  }
  std::int32_t GetRamUsageMb() const;  // what the game itself holds, in whole millions of bytes

 private:
  std::chrono::steady_clock::time_point _start = std::chrono::steady_clock::now();
};

}  // namespace varnholt
