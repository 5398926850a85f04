/*
 * Declares the controller that ties the shipyard building on the island to the shipyard's state,
 * its tutorial and the player's clicks. Building one only stores references; what it does starts
 * with Initialize. Everything beyond its view and its lifetime arrives in one Surroundings, where
 * the const members can be read or listened to but not changed from here.
 */
#pragma once
#include "base/container/IInitializable.h"
#include "engine/audio/AudioPlayer.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/fleet/shipyard/ShipyardBuildingView.h"
#include "game/fleet/shipyard/ShipyardModel.h"
#include "game/fleet/shipyard/ShipyardPanelTrigger.h"
#include "game/fleet/shipyard/ShipyardTexts.h"
#include "game/fleet/shipyard/ShipyardTutorialModel.h"
#include "game/hud/IBottomHudWays.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/tutorial/TutorialArrowController.h"

namespace varnholt {

// Has the shipyard built, opens it, and sends new players there.
class ShipyardBuildingController final : public IInitializable {
 public:
  struct Surroundings {
    const ShipyardPanelTrigger& ShipyardPanel;
    const ShipyardModel& Shipyard;
    const ShipyardTutorialModel& ShipyardGuide;
    const TutorialPersistence& Tutorial;
    const TutorialArrowController::Factory& Arrows;
    IBottomHudWays& Ways;
    PanelManagementService& Panels;
    TextBannerService& Banners;
    GameCameraModel& Camera;
    const ShipSpritesConfig& ShipSprites;
    const ShipyardTexts& Texts;
    Tweens& Tweening;
    AudioPlayer& Audio;
  };
  ShipyardBuildingController(IDisposer& life, ShipyardBuildingView& view, const Surroundings& around)
      : _life(life), _view(view), _around(around) {}
  void Initialize() override;

 private:
  void OpenTheWay();
  void SayWhatUnlocks();
  void Build();
  void ShowArrows();

  IDisposer& _life;
  ShipyardBuildingView& _view;
  // Kept by reference, not copied: the Surroundings must outlive the controller, so never hand the
  // constructor a temporary.
  const Surroundings& _around;
};

}  // namespace varnholt
