/*
 * Picks the saga's or the adventure's provider by the selected mode, so that callers such as
 * AfterBattleModel work with either through IBattleProvider.
 */
#pragma once
#include "game/battle/IBattleModeSelectionModel.h"
#include "game/battle/adventure/AdventureBattleProvider.h"
#include "game/battle/saga/SagaBattleProvider.h"

namespace varnholt {

// The battles of the mode that the player looks at.
class BattleProviderSelectionModel {
 public:
  BattleProviderSelectionModel(const IBattleModeSelectionModel& mode, SagaBattleProvider& sagaBattles,
                               AdventureBattleProvider& adventureBattles)
      : _mode(mode), _sagaBattles(sagaBattles), _adventureBattles(adventureBattles) {}
  // Decided at each call; a reference kept from before a switch still leads to the old mode. It is
  // not const, as AfterBattleModel also reports finished levels through it.
  IBattleProvider& SelectedBattleProvider() const {
    if (_mode.SelectedBattleMode().Value() == BattleMode::Adventure) return _adventureBattles;
    return _sagaBattles;
  }

 private:
  const IBattleModeSelectionModel& _mode;
  SagaBattleProvider& _sagaBattles;
  AdventureBattleProvider& _adventureBattles;
};

}  // namespace varnholt
