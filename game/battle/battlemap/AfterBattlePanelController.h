#pragma once
#include <list>

#include "engine/audio/AudioPlayer.h"
#include "game/battle/AfterBattleModel.h"
#include "game/battle/IShipBattlesLauncher.h"
#include "game/battle/battlemap/AfterBattlePanelView.h"
#include "game/battle/battlemap/BattleEnemyCardsViewController.h"
#include "game/battle/battlemap/BattleRewardsViewController.h"
#include "game/economy/CurrencyParticleSystemTrigger.h"
#include "game/fleet/tavern/CaptainPortraitController.h"
#include "game/screen/panels/PanelController.h"
#include "game/screen/panels/PanelQueue.h"

namespace varnholt {

// Tells how the fight ended, and takes the player back to the map.
class AfterBattlePanelController final : public PanelController<AfterBattlePanelView> {
 public:
  struct Surroundings {
    const AfterBattleModel& AfterBattle;
    const CaptainsPool& Captains;
    IShipBattlesLauncher& Launcher;
    const BattleRewardsViewController::Factory& MakeRewards;
    const BattleEnemyCardsViewController::Factory& MakeEnemies;
    const CaptainPortraitController::Factory& Portraits;
    const CaptainTexts& Texts;
    CurrencyParticleSystemTrigger& Particles;
    PanelQueue& Queue;
    AudioPlayer& Audio;
    Scheduler& Time;
  };
  AfterBattlePanelController(IDisposer& life, const Lazy<AfterBattlePanelView>& view,
                             const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::ReplaceTopMostPanel), _around(around) {}
  void Initialize() override;

 private:
  void InitializeView() override;
  void Show(IDisposer& open) override;
  void ShowCaptains();
  void Leave();

  const Surroundings& _around;
  struct Card {
    CaptainPortraitModel captain;
    std::shared_ptr<CaptainPortraitController> controller;
  };
  BattleResultDto _result;
  std::list<Card> _captains;
  std::shared_ptr<BattleRewardsViewController> _rewards;
  std::shared_ptr<BattleEnemyCardsViewController> _enemies;
};

}  // namespace varnholt
