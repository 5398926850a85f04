#pragma once
#include "game/battle/BattleModel.h"
#include "game/battle/battlegrounds/BattleUiView.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// Who is winning. Before the fight both bars have one scale: the shorter one is the weaker fleet.
class BattleHudController final : public IInitializable {
 public:
  BattleHudController(IDisposer& life, BattleUiView& view, const BattleModel& battle, Scheduler& time,
                      const LocalizationKeys& terms)
      : _life(life), _view(view), _battle(battle), _time(time), _terms(terms) {}
  void Initialize() override;

 private:
  void Show();

  IDisposer& _life;
  BattleUiView& _view;
  const BattleModel& _battle;
  Scheduler& _time;
  const LocalizationKeys& _terms;
  bool _fights = false, _waits = false;
};

}  // namespace varnholt
