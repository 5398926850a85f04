/*
 * Declares the part of the ship panel that handles automated sailing. It keeps nothing about a
 * ship between calls: ship, view and lifetime come with Show, and the progress lies in the
 * tutorial's persistence.
 */
#pragma once
#include "game/fleet/ShipModel.h"
#include "game/harbour/shippanel/ShipPanelTexts.h"
#include "game/harbour/shippanel/ShipPanelView.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/tutorial/TutorialArrowController.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// From a certain level on a ship sails by itself. The first time is an event.
class ShipAutomationController {
 public:
  ShipAutomationController(const TutorialPersistence& tutorial,
                           const TutorialArrowController::Factory& arrows,
                           const IRewardOverlayTrigger& celebration, TextBannerService& banners,
                           const ShipPanelTexts& texts)
      : _tutorial(tutorial), _arrows(arrows), _celebration(celebration), _banners(banners), _texts(texts) {}

  // `shown` has to end before the next call. Otherwise the old click handler stays on the button,
  // and one click toggles two ships.
  void Show(IDisposer& shown, ShipModel& ship, ShipPanelView& view);

 private:
  void Unlocked(ShipModel& ship, ShipPanelView& view);

  // The reference is const, yet flags are set through it.
  const TutorialPersistence& _tutorial;
  const TutorialArrowController::Factory& _arrows;
  const IRewardOverlayTrigger& _celebration;
  TextBannerService& _banners;
  const ShipPanelTexts& _texts;
};

}  // namespace varnholt
