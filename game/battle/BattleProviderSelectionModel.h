#pragma once
#include "game/battle/IBattleModeSelectionModel.h"
#include "game/battle/adventure/AdventureBattleProvider.h"
#include "game/battle/saga/SagaBattleProvider.h"

namespace varnholt {

// The battles of the mode that the player looks at.
class BattleProviderSelectionModel {
 public:
  BattleProviderSelectionModel(const IBattleModeSelectionModel& mode, SagaBattleProvider& saga,
                               AdventureBattleProvider& adventure)
      : _mode(mode), _saga(saga), _adventure(adventure) {}
  IBattleProvider& SelectedBattleProvider() const {
    if (_mode.SelectedBattleMode().Value() == BattleMode::Adventure) return _adventure;
    return _saga;
  }

 private:
  const IBattleModeSelectionModel& _mode;
  SagaBattleProvider& _saga;
  AdventureBattleProvider& _adventure;
};

}  // namespace varnholt
