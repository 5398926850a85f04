#pragma once
#include "engine/audio/AudioPlayer.h"
#include "game/battle/BattleModel.h"
#include "game/battle/BattleTutorialModel.h"
#include "game/battle/IBattleLocation.h"
#include "game/battle/IShipBattlesLauncher.h"
#include "game/battle/battlegrounds/AdventureCollectiblesOverviewController.h"
#include "game/battle/battlegrounds/BattleShipDetailPanelTrigger.h"
#include "game/battle/battlegrounds/BattleUiView.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/screen/messages/ConfirmationService.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/screen/tutorial/TutorialArrowController.h"

namespace varnholt {

// The buttons over the waters: to fight, to leave, and to look at the ships more closely.
class BattleUiController final : public IInitializable {
 public:
  struct Surroundings {
    BattleModel& Battle;
    IShipBattlesLauncher& Launcher;
    const ISceneLocationChanger& Places;
    const BattleShipCombatantsPool& Combatants;
    const BattleShipDetailPanelTrigger& BattleDetails;
    const ShipsPoolPersistence& Fleet;
    const IBattleModeSelectionModel& Mode;
    AdventureBattleCombatantsPool& AdventureFleet;
    const AdventureCollectiblesOverviewController::Factory& MakeCollectibles;
    BattleTutorialModel& BattleGuide;
    const TutorialArrowController::Factory& Arrows;
    GameCameraModel& Camera;
    const IBattleLocation& Location;
    TextBannerService& Banners;
    ConfirmationService& Confirmations;
    const LocalizationKeys& Terms;
    AudioPlayer& Audio;
    Scheduler& Time;
  };
  BattleUiController(IDisposer& life, BattleUiView& view, const Surroundings& around)
      : _life(life), _view(view), _around(around) {}
  void Initialize() override;

 private:
  void StartBattle();
  void SendHomeWhoHasNoShips();

  IDisposer& _life;
  BattleUiView& _view;
  const Surroundings& _around;
};

}  // namespace varnholt
