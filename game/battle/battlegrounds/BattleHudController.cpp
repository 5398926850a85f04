#include "game/battle/battlegrounds/BattleHudController.h"

#include "base/reactive/Merge.h"
#include "game/battle/battlegrounds/CannonBalls.h"

namespace varnholt {

void BattleHudController::Initialize() {
  Merge(_battle.PlayerLife(), _battle.EnemyLife(), _battle.PlayerDps(), _battle.EnemyDps())
      .Subscribe(_life, [this] {
        if (!_fights) return Show();
        if (std::exchange(_waits, true)) return;
        // Not before the ball that did it has arrived.
        _time.After(_life, static_cast<std::int64_t>(CannonBalls::kFlight * 1000), [this] {
          _waits = false;
          Show();
        });
      });
  _battle.BattleStarted().Subscribe(_life, [this] {
    _fights = true;
    Show();
  });
}

void BattleHudController::Show() {
  const double most = std::max(_battle.PlayerFullLife(), _battle.EnemyFullLife());
  const auto show = [this, most](BattleFighterHudView& side, double life, double full, double dps) {
    const double scale = _fights ? full : most;
    const std::string left = LocalizationKeys::CeilingMinifiedValue(life);
    side.SetLife(scale > 0 ? static_cast<float>(life / scale) : 0,
                 _fights ? left + " / " + LocalizationKeys::CeilingMinifiedValue(full) : left, _fights);
    side.SetDps(_terms.DpsValue(dps));
  };
  show(_view.PlayerHud, _battle.PlayerLife().Value(), _battle.PlayerFullLife(), _battle.PlayerDps().Value());
  show(_view.EnemyHud, _battle.EnemyLife().Value(), _battle.EnemyFullLife(), _battle.EnemyDps().Value());
}

}  // namespace varnholt
