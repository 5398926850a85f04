#include "game/battle/battlegrounds/BattleDecorationController.h"

#include "base/random/Random.h"

namespace varnholt {

void BattleDecorationController::Initialize() {
  _view.SetBattleMode(_mode.SelectedBattleMode().Value(), _level.SelectedLevel().Value());
  _time.Every(_life, 0, kDecorationInterval, [this] {
    if (const auto free = Random(_view.RestingDecorations(), _luck)) _view.Drift(*free);
  });
}

}  // namespace varnholt
