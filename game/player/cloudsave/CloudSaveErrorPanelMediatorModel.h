#pragma once
#include "game/player/cloudsave/CloudSavePanelStatusSelectionModel.h"
#include "packages/cloudsave/CloudSaveSyncException.h"

namespace varnholt {

// Chooses what the player is told when something went wrong: what to do about it, if there is anything.
class CloudSaveErrorPanelMediatorModel {
 public:
  explicit CloudSaveErrorPanelMediatorModel(CloudSavePanelStatusSelectionModel& cloudSavePanel)
      : _cloudSavePanel(cloudSavePanel) {}

  const IReadOnlyReactiveProperty<CloudSaveError>& Error() const { return _error; }

  void HandleError(const CloudSaveSyncException& exception) {
    _error.Set(exception.Error);
    _cloudSavePanel.SetStatus(StatusFor(exception.Error));
  }

 private:
  static CloudSavePanelStatus StatusFor(CloudSaveError error) {
    switch (error) {
      case CloudSaveError::NoInternet:
        return CloudSavePanelStatus::NoInternet;
      case CloudSaveError::NoDevicePlatformAuth:
        return CloudSavePanelStatus::GooglePlay;
      case CloudSaveError::ClientIncompatible:
        return CloudSavePanelStatus::Update;
      default:
        return CloudSavePanelStatus::GenericError;
    }
  }

  CloudSavePanelStatusSelectionModel& _cloudSavePanel;
  ReactiveProperty<CloudSaveError> _error;
};

}  // namespace varnholt
