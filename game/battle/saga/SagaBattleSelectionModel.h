#pragma once
#include <algorithm>

#include "game/battle/saga/SagaBattleProvider.h"

namespace varnholt {

// Which level of the saga the player is about to fight, and which part of its map he looks at. Whenever a
// level is won, it is the next one.
class SagaBattleSelectionModel {
 public:
  SagaBattleSelectionModel(IDisposer& life, const SagaBattleProvider& sagaBattles)
      : _sagaBattles(sagaBattles), _selectedArea(sagaBattles.CurrentPossibleArea()) {
    sagaBattles.CurrentLevel().Subscribe(life, [this](std::int32_t level) { SelectLevel(level); });
  }

  const IReadOnlyReactiveProperty<std::int32_t>& SelectedLevel() const { return _selectedLevel; }
  void SelectLevel(std::int32_t level) { _selectedLevel.Set(level); }

  const IReadOnlyReactiveProperty<std::int32_t>& SelectedArea() const { return _selectedArea; }
  void PrevArea() { SelectArea(_selectedArea.Value() - 1); }
  void NextArea() { SelectArea(_selectedArea.Value() + 1); }
  // However fast the buttons are tapped, the map never shows more than there is.
  void SelectArea(std::int32_t area) {
    _selectedArea.Set(std::clamp(area, 0, _sagaBattles.CurrentPossibleArea()));
  }

 private:
  const SagaBattleProvider& _sagaBattles;
  ReactiveProperty<std::int32_t> _selectedLevel, _selectedArea;
};

}  // namespace varnholt
