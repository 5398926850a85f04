#pragma once
#include "engine/audio/AudioPlayer.h"
#include "game/battlegrounds/AdventureCollectiblesOverviewController.h"
#include "game/battlegrounds/BattleShipDetailPanelTrigger.h"
#include "game/battlegrounds/BattleUiView.h"
#include "game/battles/BattleModel.h"
#include "game/battles/BattleTutorialModel.h"
#include "game/battles/IBattleLocation.h"
#include "game/battles/ShipBattlesLauncher.h"
#include "game/camera/GameCameraModel.h"
#include "game/messages/ConfirmationService.h"
#include "game/messages/TextBannerService.h"
#include "game/texts/LocalizationKeys.h"
#include "game/tutorial/TutorialArrowController.h"

namespace varnholt {

// The buttons over the waters: to fight, to leave, and to look at the ships more closely.
class BattleUiController final : public IInitializable {
 public:
  struct Surroundings {
    BattleModel& Battle;
    ShipBattlesLauncher& Launcher;
    const ISceneLocationChanger& Places;
    const BattleShipCombatantsPool& Combatants;
    const BattleShipDetailPanelTrigger& Details;
    const ShipsPoolPersistence& Fleet;
    const IBattleModeSelectionModel& Mode;
    AdventureBattleCombatantsPool& Adventure;
    const AdventureCollectiblesOverviewController::Factory& MakeCollectibles;
    BattleTutorialModel& Tutorial;
    const TutorialArrowController::Factory& Arrows;
    GameCameraModel& Camera;
    const IBattleLocation& Location;
    TextBannerService& Banners;
    ConfirmationService& Confirmations;
    const LocalizationKeys& Texts;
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
