/*
 * Declares the controller that keeps one dock on the island up to date. Apart from its constructor
 * it offers no public method: all work happens in subscriptions bound to the given life. Their
 * callbacks use the controller itself, so it must not be destroyed before that life ends.
 */
#pragma once
#include "base/container/Factory.h"
#include "base/reactive/CustomLifecycle.h"
#include "engine/tween/Tweens.h"
#include "game/fleet/ships/SelectedShipHighlightTrigger.h"
#include "game/harbour/DockModel.h"
#include "game/harbour/DockTutorialModel.h"
#include "game/harbour/HarbourTexts.h"
#include "game/island/DockView.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/rewards/chests/FirstTimeUserFlowChestsModel.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/tutorial/TutorialArrowController.h"

namespace varnholt {

// Shows one dock as it is: for sale, empty, or with a ship and her trip.
class DockController {
 public:
  using Factory = varnholt::Factory<DockController(DockView& view, DockModel& model)>;
  // What doesn't depend on the single dock; view and model differ from dock to dock and are passed
  // to the factory instead.
  struct Surroundings {
    const HarbourTexts& Texts;
    const ShipModelPool& Ships;
    const SelectedShipHighlightTrigger& Highlight;
    const FirstTimeUserFlowChestsModel& FirstChests;
    const IRewardOverlayTrigger& Celebration;
    const DockTutorialModel& DockGuide;
    const TutorialArrowController::Factory& Arrows;
    PanelManagementService& Panels;
    GameCameraModel& Camera;
    Tweens& Tweening;
    TextBannerService& Banners;
  };
  DockController(DockView& view, DockModel& model, IDisposer& life, const Surroundings& around);

 private:
  // An empty id means that no ship lies here.
  void ShowShip(const std::string& id);
  void ShowCost();
  void ShowNames();
  void Celebrate();
  void PointAtSign();
  std::string Name() const;

  DockView& _view;
  DockModel& _model;
  // Kept because Celebrate subscribes long after the constructor has run.
  IDisposer& _life;
  // A reference to the caller's object, which has to outlive the controller.
  const Surroundings& _around;
  CustomLifecycle _docked;   // as long as that ship lies here
  CustomLifecycle _forSale;  // while there is enough gold
};

}  // namespace varnholt
