#pragma once
#include "base/container/IInitializable.h"
#include "game/fleet/captains/CaptainsUnlockModel.h"
#include "game/fleet/tavern/CaptainsBuildingView.h"
#include "game/fleet/tavern/CaptainsPanelView.h"
#include "game/hud/IHudModel.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/panels/PanelRequests.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/screen/tutorial/TutorialArrowController.h"

namespace varnholt {

// Leads from the island to the captains. Whoever goes in for the first time has the tavern built.
class CaptainsBuildingController final : public IInitializable {
 public:
  struct Surroundings {
    const CaptainsUnlockModel& CaptainsUnlock;
    const PanelManagementService& Panels;
    const IHudModel& Hud;
    const TutorialArrowController::Factory& Arrows;
    const LocalizationKeys& Terms;
    OpenPanelService& OpenPanels;
    TextBannerService& Banners;
    GameCameraModel& Camera;
  };
  CaptainsBuildingController(IDisposer& life, CaptainsBuildingView& view, const Surroundings& around)
      : _life(life), _view(view), _around(around) {}
  void Initialize() override;

 private:
  void LeadToTheSite();

  IDisposer& _life;
  CaptainsBuildingView& _view;
  const Surroundings& _around;
};

}  // namespace varnholt
