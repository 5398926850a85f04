#pragma once
#include "game/battlemap/BattleShipLevelBlockController.h"
#include "game/battlemap/IPreBattleController.h"
#include "game/battlemap/PreBattleNextBattleController.h"
#include "game/battlemap/PreBattlePanelView.h"

namespace varnholt {

// The map of the adventure of the day.
class AdventurePreBattleController final : public IPreBattleController {
 public:
  using Factory = varnholt::Factory<AdventurePreBattleController(PreBattlePanelView& view,
                                                                 PreBattleNextBattleController& nextBattle)>;
  struct Surroundings {
    const AdventureBattleProvider& Adventure;
    const BattleShipLevelBlockController::Factory& MakeLevel;
    const LocalizationKeys& Texts;
  };
  AdventurePreBattleController(PreBattlePanelView& view, PreBattleNextBattleController& nextBattle,
                               const Surroundings& around)
      : _view(view), _nextBattle(nextBattle), _around(around) {}
  void Start(IDisposer& life) override;
  void SetupView() override;

 private:
  void ShowLevels();

  PreBattlePanelView& _view;
  PreBattleNextBattleController& _nextBattle;
  const Surroundings& _around;
  std::vector<std::shared_ptr<BattleShipLevelBlockController>> _levels;
};

}  // namespace varnholt
