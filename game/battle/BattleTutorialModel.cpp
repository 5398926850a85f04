#include "game/battle/BattleTutorialModel.h"

namespace varnholt {

void BattleTutorialModel::Initialize() {
  _battleUnlock.IsBuilt().Skip(1).IfTrue().First().Subscribe(_life, [this] { _showRewardOverlay.OnNext(); });
  _places.Current()
      .Where([](SceneLocation place) { return place == SceneLocation::PreBattle; })
      .First()
      .Subscribe(_life, [this] {  // once the map can be seen
        _time.NextFrame(_life, [this] { _tutorial.ShipBattlesOpenedAtLeastOnce().Set(true); });
      });
}

}  // namespace varnholt
