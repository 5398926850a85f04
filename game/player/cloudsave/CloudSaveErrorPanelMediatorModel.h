#pragma once
#include "game/player/cloudsave/CloudSavePanelStatusSelectionModel.h"
#include "packages/cloudsave/CloudSaveSyncException.h"

namespace varnholt {

// Chooses what the player is told when something went wrong: what to do about it, if there is anything.
class CloudSaveErrorPanelMediatorModel {
 public:
  explicit CloudSaveErrorPanelMediatorModel(CloudSavePanelStatusSelectionModel& panel) : _panel(panel) {}

  const IReadOnlyReactiveProperty<std::int32_t>& ErrorCode() const { return _errorCode; }
  const IReadOnlyReactiveProperty<std::string>& ErrorMessage() const { return _errorMessage; }

  void HandleError(const CloudSaveSyncException& exception) {
    _errorCode.Set(static_cast<std::int32_t>(exception.Error));
    _errorMessage.Set(exception.what());
    _panel.SetStatus(StatusFor(exception.Error));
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

  CloudSavePanelStatusSelectionModel& _panel;
  ReactiveProperty<std::int32_t> _errorCode;
  ReactiveProperty<std::string> _errorMessage;
};

}  // namespace varnholt
