#include "game/idle/IdleInstaller.h"

#include "base/container/Context.h"
#include "game/fleet/IdleCashPerSecondProvider.h"
#include "game/idle/IdleCashGainedPopupController.h"
#include "game/idle/IdleCashPanelController.h"

namespace varnholt {

void InstallIdle(Context& savegame) {
  savegame.Single<MaxIdleTimeProvider>();
  savegame.Single<IdleCashCalculationModel>();
  savegame.Single<IdleCashModel>();
  savegame.Single<IdleCashPerSecondProvider>();
}

void InstallIdleViews(Context& game) {
  game.Single<IdleTexts>();
  game.Single<IdleCashPanelView>();
  game.Single<IdleCashPanelController>();
  game.Single<IdleCashGainedPopupView>();
  game.Single<IdleCashGainedPopupController>();
}

}  // namespace varnholt
