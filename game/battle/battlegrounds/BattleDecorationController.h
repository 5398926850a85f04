#pragma once
#include "base/container/IInitializable.h"
#include "base/random/IRandomRangeProvider.h"
#include "base/reactive/Scheduler.h"
#include "game/battle/BattleLevelSelectionModel.h"
#include "game/battle/battlegrounds/BattleView.h"

namespace varnholt {

// Far away a cloud or some gulls set off every few seconds.
class BattleDecorationController final : public IInitializable {
 public:
  static constexpr std::int64_t kDecorationInterval = 7'000;  // milliseconds
  BattleDecorationController(IDisposer& life, BattleView& view, const IBattleModeSelectionModel& mode,
                             const BattleLevelSelectionModel& level, Scheduler& time,
                             IRandomRangeProvider& luck)
      : _life(life), _view(view), _mode(mode), _level(level), _time(time), _luck(luck) {}
  void Initialize() override;

 private:
  IDisposer& _life;
  BattleView& _view;
  const IBattleModeSelectionModel& _mode;
  const BattleLevelSelectionModel& _level;
  Scheduler& _time;
  IRandomRangeProvider& _luck;
};

}  // namespace varnholt
