#pragma once
#include <optional>

#include "game/battle/battlemap/BattleShipLevelBlockController.h"
#include "game/battle/battlemap/IPreBattleController.h"
#include "game/battle/battlemap/PreBattleNextBattleController.h"
#include "game/battle/battlemap/PreBattlePanelView.h"
#include "game/battle/saga/SagaBattleSelectionModel.h"

namespace varnholt {

// The saga's map, one area after the other.
class SagaPreBattleController final : public IPreBattleController {
 public:
  using Factory = varnholt::Factory<SagaPreBattleController(PreBattlePanelView& view,
                                                            PreBattleNextBattleController& nextBattle)>;
  struct Surroundings {
    const SagaBattleProvider& SagaBattles;
    SagaBattleSelectionModel& SagaChoice;
    const BattleShipLevelBlockController::Factory& MakeLevel;
    const BattleShipConfig& Config;
    TextBannerService& Banners;
    const BattleTexts& Texts;
  };
  SagaPreBattleController(PreBattlePanelView& view, PreBattleNextBattleController& nextBattle,
                          const Surroundings& around)
      : _view(view), _nextBattle(nextBattle), _around(around) {}
  void Start(IDisposer& life) override;
  void SetupView() override;

 private:
  void InitializeArea(std::int32_t area);
  void SetAreasControl();
  void GoToArea();
  void ShowNextBattle();

  PreBattlePanelView& _view;
  PreBattleNextBattleController& _nextBattle;
  const Surroundings& _around;
  std::optional<std::int32_t> _area;
  std::vector<std::shared_ptr<BattleShipLevelBlockController>> _levels;
};

}  // namespace varnholt
