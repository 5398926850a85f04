#pragma once
#include "base/network/INetworkConnectionProvider.h"
#include "base/reactive/CombineLatest.h"
#include "packages/cloudsave/ICloudSaveSaver.h"

namespace varnholt {

// Two harbours wait for the player's choice: dots lead from the island to the row in the settings. Without a
// network nothing could be chosen.
class SettingsNotification {
 public:
  SettingsNotification(IDisposer& life, const ICloudSaveSaver& saver,
                       const INetworkConnectionProvider& network)
      : _cloudSave(ToProperty(CombineUsingAnd(saver.HasConflict(), network.IsConnected()), life)) {}
  const IReadOnlyReactiveProperty<bool>& CloudSave() const { return _cloudSave; }

 private:
  const IReadOnlyReactiveProperty<bool> _cloudSave;
};

}  // namespace varnholt
