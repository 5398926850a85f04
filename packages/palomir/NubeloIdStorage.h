#pragma once
#include "engine/storage/PreferenceStore.h"

namespace varnholt {

// Remembers the player's number on this device.
class NubeloIdStorage {
 public:
  // The version is this client's; it stands beside the number that it wrote.
  NubeloIdStorage(std::string version, PreferenceStore& preferences)
      : _version(std::move(version)), _preferences(preferences) {}

  std::string Get() const { return _preferences.Text(kNubeloId); }
  void Store(const std::string& nubeloId) {
    _preferences.Set(kNubeloId, nubeloId);
    _preferences.Set(kUpdatedAtVersion, _version);
    _preferences.Flush();
  }

 private:
  static constexpr const char *kNubeloId = "ZudireZavod.Palomir.NubeloId",
                              *kUpdatedAtVersion = "ZudireZavod.Palomir.UpdatedAtVersion";
  const std::string _version;
  PreferenceStore& _preferences;
};

}  // namespace varnholt
