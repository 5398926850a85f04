#pragma once
#include <algorithm>

#include "base/reactive/ReactiveExtensions.h"
#include "game/battle/IBattleFormation.h"
#include "game/battle/saga/ShipBattlesSavegame.h"

namespace varnholt {

// How far the player has come in the saga.
class SagaBattlesPersistence final : public IBattleFormation {
 public:
  SagaBattlesPersistence(IDisposer& life, ShipBattlesSavegame& savegame)
      : _savegame(savegame),
        _currentLevel(Remembered(life, savegame.CurrentLevel = std::max(savegame.CurrentLevel, 1))) {}

  const IReadOnlyReactiveProperty<std::int32_t>& CurrentLevel() const { return _currentLevel; }  // to be won
  void SetLevelComplete() { _currentLevel.Set(_currentLevel.Value() + 1); }
  void SetCurrentLevel(std::int32_t level) {  // for testers
    _currentLevel.Set(level);
    SetBattleFormation({});
  }

  const std::vector<std::string>& BattleFormation() const override { return _savegame.BattleFormation; }
  void SetBattleFormation(const std::vector<std::string>& shipIds) override {
    _savegame.BattleFormation = shipIds;
  }

 private:
  ShipBattlesSavegame& _savegame;
  ReactiveProperty<std::int32_t> _currentLevel;
};

}  // namespace varnholt
