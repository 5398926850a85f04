#pragma once
#include <cstdint>
#include <optional>

namespace varnholt {

// Which mission a report is about. Those of the day belong to no bundle.
struct MissionDetailsDto {
  std::int32_t MissionId = 0;
  std::optional<std::int32_t> BundleId, MissionNumber;
};

}  // namespace varnholt
