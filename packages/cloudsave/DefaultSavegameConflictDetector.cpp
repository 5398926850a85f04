#include "packages/cloudsave/DefaultSavegameConflictDetector.h"

#include <fmt/format.h>

namespace varnholt {

bool DefaultSavegameConflictDetector::HasConflict(const ISavegameMetaDataProvider& local,
                                                  const ISavegameMetaDataProvider& remote) const {
  _log.Info("[CloudSave] Comparing MetaData:\nLocal: {0}\nRemote: {1}", local.ToString(), remote.ToString());
  if (!remote.Exists() || !remote.IsValid()) {
    _log.Info("[CloudSave] Remote Data does not exist. Defaulting to no conflict");
    return false;
  }
  std::string conflicts;
  if (local.Id() != remote.Id())
    conflicts += fmt::format("\nIDs not equal. Local: {} | Remote: {}", local.Id(), remote.Id());
  if (local.CloudSaveVersion() != remote.CloudSaveVersion())
    conflicts += fmt::format("\nCloudSaveVersions not equal. Local: {} | Remote: {}",
                             local.CloudSaveVersion(), remote.CloudSaveVersion());
  // More time played here is no conflict: the player has only gone on.
  if (remote.PlayTimeSeconds() - local.PlayTimeSeconds() > MaxPlayTimeDiffSeconds)
    conflicts += fmt::format("\nPlayTimes differ too much. Local: {}s | Remote: {}s | Allowed: {}",
                             local.PlayTimeSeconds(), remote.PlayTimeSeconds(), MaxPlayTimeDiffSeconds);
  _log.Info(conflicts.empty() ? "[CloudSave] No Conflicts" : "[CloudSave] Conflicts:" + conflicts);
  return !conflicts.empty();
}

}  // namespace varnholt
