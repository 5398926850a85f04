/*
 * Registers the next step's model, view and controller as singles in the game context.
 */
#include "game/logbook/LogbookInstaller.h"

#include "base/container/Context.h"
#include "game/logbook/NextStepController.h"

namespace varnholt {

void InstallLogbook(Context& game) {
  game.Single<NextStepModel>();
  game.Single<NextStepView>();
  game.Single<NextStepController>();
}

}  // namespace varnholt
