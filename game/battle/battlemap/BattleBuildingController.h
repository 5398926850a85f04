#pragma once
#include "game/battle/BattleTutorialModel.h"
#include "game/battle/battlemap/BattleBuildingView.h"
#include "game/economy/EnergyModel.h"
#include "game/economy/EnergyPersistence.h"
#include "game/hud/IBottomHudWays.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/screen/tutorial/TutorialArrowController.h"

namespace varnholt {

// The way from the island to the battles' map.
class BattleBuildingController final : public IInitializable {
 public:
  struct Surroundings {
    const BattleUnlockModel& BattleUnlock;
    const BattleTutorialModel& BattleGuide;
    ISceneLocationChanger& Places;
    IBottomHudWays& Ways;
    PanelManagementService& Panels;
    TextBannerService& Banners;
    const EnergyPersistence& Energy;
    const EnergyModel& EnergyGrowth;
    const IRewardOverlayTrigger& Celebration;
    GameCameraModel& Camera;
    const TutorialArrowController::Factory& Arrows;
    const LocalizationKeys& Terms;
  };
  BattleBuildingController(IDisposer& life, BattleBuildingView& view, const Surroundings& around)
      : _life(life), _view(view), _around(around) {}
  void Initialize() override;

 private:
  void OpenTheWays();
  void LeadThere();
  void ShowEnergy();
  void Enter() { _around.Places.SwitchTo(SceneLocation::OpenPreBattle); }
  void SayWhatUnlocks() {
    _around.Banners.ShowBanner(_around.Terms.DockUnlockCondition(BattleUnlockModel::UnlocksWithDockAmount));
  }

  IDisposer& _life;
  BattleBuildingView& _view;
  const Surroundings& _around;
};

}  // namespace varnholt
