#pragma once
#include <cstdint>
#include <string>

namespace varnholt {

// Missions in words.
class MissionsDescriptionService {
 public:
  // The name that reports know a bundle by; throws when it has none.
  std::string GetMissionBundleAnalyticsName(std::int32_t bundleId) const;
};

}  // namespace varnholt
