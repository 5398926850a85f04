#pragma once
#include <string>

#include "base/random/NewId.h"
#include "engine/storage/PreferenceStore.h"

namespace varnholt {

// Tells this device from others for as long as the game is installed; it says nothing about the player.
class NativeDeviceId final {
 public:
  explicit NativeDeviceId(PreferenceStore& preferences) : _preferences(preferences) {}
  std::string GetNativeId() {
    if (!_preferences.Has(kKey)) {
      _preferences.Set(kKey, NewId());
      _preferences.Flush();
    }
    return _preferences.Text(kKey);
  }

 private:
  static constexpr const char* kKey = "Device.Id";
  PreferenceStore& _preferences;
};

}  // namespace varnholt
