#include "game/daily/logbook/LogbookInstaller.h"

#include "base/container/Context.h"
#include "game/daily/logbook/NextStepController.h"

namespace varnholt {

void InstallLogbook(Context& game) {
  game.Single<NextStepModel>();
  game.Single<NextStepView>();
  game.Single<NextStepController>();
}

}  // namespace varnholt
