#pragma once
#include "game/battle/adventure/AdventureDailyResetModel.h"
#include "game/battle/battlemap/BattleShipLevelBlockController.h"
#include "game/battle/battlemap/IPreBattleController.h"
#include "game/battle/battlemap/PreBattleNextBattleController.h"
#include "game/battle/battlemap/PreBattlePanelView.h"
#include "game/screen/messages/ConfirmationService.h"
#include "game/screen/panels/PanelQueue.h"

namespace varnholt {

// The map of the adventure of the day.
class AdventurePreBattleController final : public IPreBattleController {
 public:
  using Factory = varnholt::Factory<AdventurePreBattleController(PreBattlePanelView& view,
                                                                 PreBattleNextBattleController& nextBattle)>;
  struct Surroundings {
    const AdventureBattleProvider& AdventureBattles;
    const AdventureDailyResetModel& AdventureDays;
    const BattleShipLevelBlockController::Factory& MakeLevel;
    PanelQueue& Queue;
    ConfirmationService& Confirmations;
    const LocalizationKeys& Terms;
  };
  AdventurePreBattleController(PreBattlePanelView& view, PreBattleNextBattleController& nextBattle,
                               const Surroundings& around)
      : _view(view), _nextBattle(nextBattle), _around(around) {}
  void Start(IDisposer& life) override;
  void SetupView() override;

 private:
  void ShowLevels();
  void AnnounceNewDay();

  PreBattlePanelView& _view;
  PreBattleNextBattleController& _nextBattle;
  const Surroundings& _around;
  std::vector<std::shared_ptr<BattleShipLevelBlockController>> _levels;
};

}  // namespace varnholt
