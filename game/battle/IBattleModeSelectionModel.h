#pragma once
#include "base/reactive/ReactiveProperty.h"
#include "game/battle/BattleMode.h"

namespace varnholt {

// Whether the player looks at the saga or at the adventure of the day.
class IBattleModeSelectionModel {
 public:
  virtual ~IBattleModeSelectionModel() = default;
  virtual const IReadOnlyReactiveProperty<BattleMode>& SelectedBattleMode() const = 0;
  virtual void SwitchBattleSelectionMode() = 0;
};

}  // namespace varnholt
