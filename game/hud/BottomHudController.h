#pragma once
#include <set>

#include "base/container/IInitializable.h"
#include "base/container/Serves.h"
#include "game/hud/BottomHudAnimationTrigger.h"
#include "game/hud/BottomHudView.h"
#include "game/hud/HudModel.h"
#include "game/hud/IBottomHudWays.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// Takes the player from place to place, by the ways that the features open.
class BottomHudController final : public IBottomHudWays, public IInitializable {
 public:
  using Interfaces = Serves<IBottomHudWays>;
  struct Surroundings {
    const HudModel& Hud;
    PanelManagementService& Panels;
    const BottomHudAnimationTrigger& BottomHud;
    TextBannerService& Banners;
    const LocalizationKeys& Terms;
    GameCameraModel& Camera;
  };
  BottomHudController(IDisposer& life, BottomHudView& view, const Surroundings& around);
  void Initialize() override;
  void Open(IDisposer& life, BottomHudContext context, const BottomHudWay& way) override;

 private:
  void LeaveOtherPlaces(BottomHudContext context);

  IDisposer& _life;
  BottomHudView& _view;
  const Surroundings& _around;
  std::set<BottomHudContext> _open;
};

}  // namespace varnholt
