#pragma once
#include "game/battle/BattleTexts.h"
#include "game/battle/BattleTutorialModel.h"
#include "game/battle/IShipBattlesLauncher.h"
#include "game/battle/adventure/AdventureCollectiblesSelectionTrigger.h"
#include "game/battle/battlemap/BattleEnemyCardsViewController.h"
#include "game/battle/battlemap/BattleRewardsViewController.h"
#include "game/battle/battlemap/PreBattleModel.h"
#include "game/battle/battlemap/PreBattleNextBattleView.h"
#include "game/battle/battlemap/PreBattlePanelTrigger.h"
#include "game/hud/HudModel.h"
#include "game/screen/messages/ConfirmationService.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/tutorial/TutorialArrowController.h"
#include "game/shop/IShopTrigger.h"

namespace varnholt {

// The way from the map into a fight.
class PreBattleNextBattleController {
 public:
  using Factory = varnholt::Factory<PreBattleNextBattleController(PreBattleNextBattleView& view)>;
  struct Surroundings {
    const PreBattleModel& PreBattle;
    const PreBattlePanelTrigger& LevelDetails;
    const IBattleModeSelectionModel& Mode;
    const AdventureBattlePersistence& Adventure;
    AdventureCollectiblesSelectionTrigger& FindChoice;
    IShipBattlesLauncher& Launcher;
    ConfirmationService& Confirmations;
    const IShopTrigger& Shop;
    const BattleTutorialModel& BattleGuide;
    const TutorialArrowController::Factory& Arrows;
    const PanelManagementService& Panels;
    HudModel& Hud;
    const BattleRewardsViewController::Factory& MakeRewards;
    const BattleEnemyCardsViewController::Factory& MakeEnemies;
    const BattleTexts& Texts;
  };
  PreBattleNextBattleController(PreBattleNextBattleView& view, IDisposer& life, const Surroundings& around);

  void ToggleFightDetails() { _around.LevelDetails.SetPreBattlePanelVisible().OnNext(!_isOpen); }

 private:
  void EnterBattle();
  void OpenBattleGrounds();
  void Slide(bool open);
  void SetNextBattle();
  void SetFightButton(bool canFight);
  void NotEnoughEnergyFeedback();
  void CloseIfOpen();

  PreBattleNextBattleView& _view;
  const Surroundings& _around;
  std::shared_ptr<BattleRewardsViewController> _rewards;
  std::shared_ptr<BattleEnemyCardsViewController> _enemies;
  bool _opens = false;   // already while it slides in
  bool _isOpen = false;  // still while it slides out
};

}  // namespace varnholt
