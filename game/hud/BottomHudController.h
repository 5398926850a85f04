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
  BottomHudController(IDisposer& life, BottomHudView& view, const HudModel& model,
                      PanelManagementService& panels, const ShipyardModel& shipyard,
                      const ShipyardPanelTrigger& shipyardPanel, const DocksModelPool& docks,
                      const BottomHudAnimationTrigger& animations, TextBannerService& banners,
                      const LocalizationKeys& texts, GameCameraModel& camera)
      : _life(life),
        _view(view),
        _model(model),
        _panels(panels),
        _shipyard(shipyard),
        _shipyardPanel(shipyardPanel),
        _docks(docks),
        _animations(animations),
        _banners(banners),
        _texts(texts),
        _camera(camera) {}
  void Initialize() override;

 private:
  void Lock(BottomHudContext context, std::int32_t docks);

  IDisposer& _life;
  BottomHudView& _view;
  const HudModel& _model;
  PanelManagementService& _panels;
  const ShipyardModel& _shipyard;
  const ShipyardPanelTrigger& _shipyardPanel;
  const DocksModelPool& _docks;
  const BottomHudAnimationTrigger& _animations;
  TextBannerService& _banners;
  const LocalizationKeys& _texts;
  GameCameraModel& _camera;
};

}  // namespace varnholt
