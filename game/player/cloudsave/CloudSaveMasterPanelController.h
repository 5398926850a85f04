#pragma once
#include "engine/storage/AddressOpener.h"
#include "game/player/cloudsave/CloudSaveAnalyticsModel.h"
#include "game/player/cloudsave/CloudSaveMasterPanelView.h"
#include "game/player/cloudsave/CloudSavePanelMediatorModel.h"
#include "game/player/cloudsave/CloudSaveTexts.h"
#include "game/screen/panels/PanelController.h"
#include "game/shell/BuildKind.h"

namespace varnholt {

// Shows the selected state, and opens by itself when one is selected.
class CloudSaveMasterPanelController final : public PanelController<CloudSaveMasterPanelView> {
 public:
  struct Surroundings {
    CloudSavePanelMediatorModel& CloudSaveFlow;
    CloudSavePanelStatusSelectionModel& CloudSavePanel;
    const CloudSaveErrorPanelMediatorModel& Errors;
    const ICloudSaveStatusModifier& CloudSave;
    const IDevicePlatformAuthService& SignIn;
    const CloudSaveAnalyticsModel& CloudSaveEvents;
    const CloudSaveTexts& Texts;
    const BuildKind& Build;
    AddressOpener& Addresses;
  };
  CloudSaveMasterPanelController(IDisposer& life, const Lazy<CloudSaveMasterPanelView>& view,
                                 const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop), _around(around) {}
  void Initialize() override;

 private:
  using Status = CloudSavePanelStatus;
  void InitializeView() override;
  void Show(IDisposer& open) override;
  void OnStatusChanged(Status status);
  void CompareHarbours();

  const Surroundings& _around;
};

}  // namespace varnholt
