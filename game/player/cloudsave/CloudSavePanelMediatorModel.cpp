#include "game/player/cloudsave/CloudSavePanelMediatorModel.h"

namespace varnholt {

void CloudSavePanelMediatorModel::StartCloudSaveProgress() {
  if (!Begin()) return;
  constexpr std::int64_t kPatience = 30'000;  // milliseconds; a silent server is asked again and again
  _around.Time.After(_action, kPatience, [this] { ForceError(CloudSaveError::NoInternet); });
  _around.CloudSave.InitializeCloudSave().Then(
      _action, [this] { OnCloudSaveProcessed(); }, [this](const Exception& error) { OnError(error); });
}

void CloudSavePanelMediatorModel::ConnectDevicePlatform() {
  if (Begin()) SignIn();
}

void CloudSavePanelMediatorModel::SwitchPlayer() {
  if (!Begin()) return;
  _around.SignIn.Logout();
  SignIn();
}

void CloudSavePanelMediatorModel::SignIn() {
  _around.SignIn.Authenticate(false).Then(
      _action, [this] { StartCloudSaveProgress(); },
      [this] { ForceError(CloudSaveError::NoDevicePlatformAuth); });
}

void CloudSavePanelMediatorModel::ConfirmLocalSave() {
  if (!Begin()) return;
  _around.CloudSave.TakeLocal().Then(
      _action, [this] { StartCloudSaveProgress(); }, [this](const Exception& error) { OnError(error); });
}

void CloudSavePanelMediatorModel::ConfirmCloudSave() {
  if (!Begin()) return;
  _around.CloudSave.TakeRemote().Then(
      _action, [this] { _action.Reset(); }, [this](const Exception& error) { OnError(error); });
}

// Requests wait for the network, however long. The player doesn't: without a network there is an error at
// once.
bool CloudSavePanelMediatorModel::Begin() {
  _action.Reset();
  if (!_around.Network.IsConnected().Value()) {
    ForceError(CloudSaveError::NoInternet);
    return false;
  }
  _around.Activity.Show();
  OnDisposal(_action, [this] { _around.Activity.Hide(); });
  _around.Network.IsConnected().IfFalse().Subscribe(_action,
                                                    [this] { ForceError(CloudSaveError::NoInternet); });
  return true;
}

void CloudSavePanelMediatorModel::OnCloudSaveProcessed() {
  const CloudSaveStatus status = _around.CloudSave.Status().Value();
  if (status != CloudSaveStatus::Conflict && status != CloudSaveStatus::Synced)
    return ForceError(CloudSaveError::Unknown);
  _action.Reset();
  _around.CloudSavePanel.SetStatus(status == CloudSaveStatus::Conflict ? CloudSavePanelStatus::Conflict
                                                                       : CloudSavePanelStatus::Synchronized);
}

void CloudSavePanelMediatorModel::OnError(const Exception& error) {
  const Exception reason = error;  // a copy, as the reset may end whoever holds it
  _action.Reset();
  if (const auto* known = reason.As<CloudSaveSyncException>()) return _around.Errors.HandleError(*known);
  _around.Log.Error(reason, reason.Message());
  _around.Errors.HandleError(CloudSaveSyncException(CloudSaveError::Unknown));
}

}  // namespace varnholt
