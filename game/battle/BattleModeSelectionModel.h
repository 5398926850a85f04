/*
 * Keeps the chosen battle mode in a reactive property that others can read and observe but change
 * only through the switch. Models that read it on each call follow a switch at once.
 */
#pragma once
#include "base/container/Serves.h"
#include "game/battle/IBattleModeSelectionModel.h"

namespace varnholt {

// Every visit to the game begins with the saga.
class BattleModeSelectionModel final : public IBattleModeSelectionModel {
 public:
  using Interfaces = Serves<IBattleModeSelectionModel>;
  const IReadOnlyReactiveProperty<BattleMode>& SelectedBattleMode() const override { return _selected; }
  // A plain toggle between two modes: a third one would never be reached from here.
  void SwitchBattleSelectionMode() override {
    _selected.Set(_selected.Value() == BattleMode::Saga ? BattleMode::Adventure : BattleMode::Saga);
  }

 private:
  ReactiveProperty<BattleMode> _selected{BattleMode::Saga};
};

}  // namespace varnholt
