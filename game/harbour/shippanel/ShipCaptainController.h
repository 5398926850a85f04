#pragma once
#include "game/fleet/captains/CaptainsUnlockModel.h"
#include "game/fleet/tavern/CaptainAssignmentPanelModel.h"
#include "game/fleet/tavern/CaptainPortraitController.h"
#include "game/harbour/shippanel/ShipPanelTexts.h"
#include "game/harbour/shippanel/ShipPanelView.h"
#include "game/screen/messages/TextBannerService.h"

namespace varnholt {

// The captain at a ship's helm, and the way to another one.
class ShipCaptainController {
 public:
  struct Surroundings {
    const CaptainsPool& Captains;
    const CaptainsUnlockModel& CaptainsUnlock;
    const CaptainAssignmentsPersistence& Assignments;
    CaptainAssignmentPanelModel& Helm;
    const CaptainPortraitController::Factory& Portraits;
    TextBannerService& Banners;
    const ShipPanelTexts& Texts;
  };
  ShipCaptainController(IDisposer& life, const Surroundings& around)
      : _around(around), _portrait(life, around.Captains) {}

  void Setup(ShipPanelView& view) { _card = _around.Portraits(_portrait, view.Captain); }
  // `onChange` is called whenever the captain changes the ship's values.
  void Show(IDisposer& shown, const ShipModel& ship, ShipPanelView& view, std::function<void()> onChange);

 private:
  const Surroundings& _around;
  CaptainPortraitModel _portrait;
  std::shared_ptr<CaptainPortraitController> _card;
};

}  // namespace varnholt
