#pragma once
#include "base/logging/IMVPLogger.h"
#include "packages/cloudsave/ISavegameMetaDataProvider.h"

namespace varnholt {

// Tells whether the player has to choose between the island here and the one in the cloud.
class DefaultSavegameConflictDetector {
 public:
  static constexpr double MaxPlayTimeDiffSeconds = 600;
  explicit DefaultSavegameConflictDetector(IMVPLogger& log) : _log(log) {}
  bool HasConflict(const ISavegameMetaDataProvider& local, const ISavegameMetaDataProvider& remote) const;

 private:
  IMVPLogger& _log;
};

}  // namespace varnholt
