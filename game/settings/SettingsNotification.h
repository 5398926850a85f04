#pragma once
#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// Two harbours wait for the player's choice: dots lead from the island to the row in the settings.
class SettingsNotification {
 public:
  const ReactiveProperty<bool>& CloudSave() const { return _cloudSave; }

 private:
  ReactiveProperty<bool> _cloudSave;
};

}  // namespace varnholt
