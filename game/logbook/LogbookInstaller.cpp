#include "game/logbook/LogbookInstaller.h"

#include "base/container/Context.h"
#include "game/logbook/NextStepController.h"

namespace varnholt {

void InstallLogbook(Context& game) {
  game.Single<NextStepModel::Surroundings>();
  game.Single<NextStepModel>();
  game.Single<NextStepView>();
  game.Single<NextStepController::Surroundings>();
  game.Single<NextStepController>();
}

}  // namespace varnholt
