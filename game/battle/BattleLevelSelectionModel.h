#pragma once
#include "game/battle/IBattleModeSelectionModel.h"
#include "game/battle/adventure/AdventureBattlePersistence.h"
#include "game/battle/saga/SagaBattleSelectionModel.h"

namespace varnholt {

// The level that the player is about to fight. Ask again when the mode has changed: each has its own.
class BattleLevelSelectionModel {
 public:
  BattleLevelSelectionModel(const IBattleModeSelectionModel& mode, SagaBattleSelectionModel& sagaChoice,
                            const AdventureBattlePersistence& adventure)
      : _mode(mode), _sagaChoice(sagaChoice), _adventure(adventure) {}

  const IReadOnlyReactiveProperty<std::int32_t>& SelectedLevel() const {
    return IsAdventure() ? _adventure.CurrentLevel() : _sagaChoice.SelectedLevel();
  }
  void SelectLevel(std::int32_t level) {  // the adventure's levels can't be chosen
    if (!IsAdventure()) _sagaChoice.SelectLevel(level);
  }

 private:
  bool IsAdventure() const { return _mode.SelectedBattleMode().Value() == BattleMode::Adventure; }

  const IBattleModeSelectionModel& _mode;
  SagaBattleSelectionModel& _sagaChoice;
  const AdventureBattlePersistence& _adventure;
};

}  // namespace varnholt
