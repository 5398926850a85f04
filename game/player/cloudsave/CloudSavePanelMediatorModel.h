#pragma once
#include "base/logging/IMVPLogger.h"
#include "base/network/INetworkConnectionProvider.h"
#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/Scheduler.h"
#include "engine/views/IActivityIndicator.h"
#include "game/player/accounts/IDevicePlatformAuthService.h"
#include "game/player/cloudsave/CloudSaveErrorPanelMediatorModel.h"
#include "packages/cloudsave/ICloudSaveStatusModifier.h"

namespace varnholt {

// Leads the player through cloud save: looks how things are, asks, and does what was chosen. While something
// is under way nothing can be touched, and each end of it, good or bad, selects what the panel shows.
class CloudSavePanelMediatorModel {
 public:
  struct Surroundings {
    ICloudSaveStatusModifier& CloudSave;
    IDevicePlatformAuthService& SignIn;
    const INetworkConnectionProvider& Network;
    Scheduler& Time;
    IActivityIndicator& Activity;
    CloudSavePanelStatusSelectionModel& CloudSavePanel;
    CloudSaveErrorPanelMediatorModel& Errors;
    IMVPLogger& Log;
  };
  CloudSavePanelMediatorModel(IDisposer& life, const Surroundings& around) : _around(around), _action(life) {}

  void StartCloudSaveProgress();  // compares this island with the cloud's
  void ConnectDevicePlatform();   // lets the player sign in
  void SwitchPlayer();            // signs out first, for another name
  // The player has chosen, and is asked once more.
  void TakeLocalSave() { _around.CloudSavePanel.SetStatus(CloudSavePanelStatus::Upload); }
  void TakeCloudSave() { _around.CloudSavePanel.SetStatus(CloudSavePanelStatus::Download); }
  void CancelCloudSave() { _around.CloudSavePanel.SetStatus(CloudSavePanelStatus::Cancel); }
  // The player is sure.
  void ConfirmLocalSave();
  void ConfirmCloudSave();

  // For testers
  void ForceSynced() { _around.CloudSavePanel.SetStatus(CloudSavePanelStatus::Synchronized); }
  void ForceConflict() { _around.CloudSavePanel.SetStatus(CloudSavePanelStatus::Conflict); }
  void ForceError(CloudSaveError error) { OnError(Exception::Make<CloudSaveSyncException>(error)); }

 private:
  bool Begin();
  void SignIn();
  void OnCloudSaveProcessed();
  void OnError(const Exception& error);

  const Surroundings& _around;
  CustomLifecycle _action;  // what is under way; at its end the screen is free again
};

}  // namespace varnholt
