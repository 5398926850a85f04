#pragma once
#include "base/container/IInitializable.h"
#include "game/camera/GameCameraModel.h"
#include "game/docks/DocksModelPool.h"
#include "game/hud/BottomHudAnimationTrigger.h"
#include "game/hud/BottomHudView.h"
#include "game/hud/HudModel.h"
#include "game/messages/TextBannerService.h"
#include "game/shipyard/ShipyardModel.h"
#include "game/shipyard/ShipyardPanelTrigger.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// Takes the player from place to place. What is still locked says what opens it.
class BottomHudController final : public IInitializable {
 public:
  struct Surroundings {
    const HudModel& Hud;
    PanelManagementService& Panels;
    const ShipyardModel& Shipyard;
    const ShipyardPanelTrigger& ShipyardPanel;
    const DocksModelPool& Docks;
    const BottomHudAnimationTrigger& Animations;
    TextBannerService& Banner;
    const LocalizationKeys& Texts;
    GameCameraModel& Camera;
  };
  BottomHudController(IDisposer& life, BottomHudView& view, const Surroundings& around)
      : _life(life), _view(view), _around(around) {}
  void Initialize() override;

 private:
  void Lock(BottomHudContext context, std::int32_t docks);

  IDisposer& _life;
  BottomHudView& _view;
  const Surroundings& _around;
};

}  // namespace varnholt
