#include "game/daily/logbook/LogbookInstaller.h"

#include "base/container/Context.h"
#include "game/daily/logbook/NextStepController.h"

namespace varnholt {

void InstallNextSteps(Context& game) {
  game.Single<FleetSteps>();
  game.Single<Investments>();
  game.Single<CaptainSteps>();
  game.Single<BattleSteps>();
  game.Single<NextStepModel>();
}

void InstallLogbook(Context& game) {
  InstallNextSteps(game);
  game.Single<NextStepView>();
  game.Single<NextStepController>();
}

}  // namespace varnholt
