#include "game/battles/BattlesInstaller.h"

#include "base/container/Context.h"
#include "engine/scene/Stage.h"
#include "game/battles/BattleGroundsController.h"
#include "game/battles/BattleLocation.h"

namespace varnholt {

void InstallBattleViews(Context& game) {
  game.Single<BattleLocation>();
  game.From([](IDisposer& life, Stage& stage, const ViewLoader& loader) {
    return std::make_unique<BattleView>(loader, stage.AddWorld(life, "Battle").Root());
  });
  game.Single<BattleGroundsController>();
}

}  // namespace varnholt
