#pragma once
#include <cstdint>
#include <map>
#include <vector>

namespace varnholt {

class ImportEntityProvider;

// What there is to do, in bundles of missions that follow each other. Asking for what no table knows throws.
class MissionsData {
 public:
  explicit MissionsData(const ImportEntityProvider& tables);

  const std::vector<std::int32_t>& GetMissionsForBundle(std::int32_t missionBundleId) const {
    return _bundles.at(missionBundleId);
  }

 private:
  std::map<std::int32_t, std::vector<std::int32_t>> _bundles;  // in the order in which they are played
};

}  // namespace varnholt
