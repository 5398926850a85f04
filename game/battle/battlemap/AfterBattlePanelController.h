#pragma once
#include "engine/audio/AudioPlayer.h"
#include "game/battle/AfterBattleModel.h"
#include "game/battle/IShipBattlesLauncher.h"
#include "game/battle/battlemap/AfterBattlePanelView.h"
#include "game/battle/battlemap/BattleEnemyCardsViewController.h"
#include "game/battle/battlemap/BattleRewardsViewController.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Tells how the fight ended, and takes the player back to the map.
class AfterBattlePanelController final : public PanelController<AfterBattlePanelView> {
 public:
  struct Surroundings {
    const AfterBattleModel& Result;
    const CaptainsPool& Captains;
    IShipBattlesLauncher& Launcher;
    const BattleRewardsViewController::Factory& MakeRewards;
    const BattleEnemyCardsViewController::Factory& MakeEnemies;
    const CaptainTexts& Texts;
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

  const Surroundings& _around;
  BattleResultDto _result;
  std::shared_ptr<BattleRewardsViewController> _rewards;
  std::shared_ptr<BattleEnemyCardsViewController> _enemies;
};

}  // namespace varnholt
