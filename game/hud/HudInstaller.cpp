#include "game/hud/HudInstaller.h"

#include "base/container/Context.h"
#include "game/hud/HudController.h"
#include "game/logbook/LogbookController.h"

namespace varnholt {

void InstallHud(Context& game) {
  game.Single<HudView>();
  game.Single<HudController>();
  game.Single<LogbookPanelView>();
  game.Single<LogbookController>();
}

}  // namespace varnholt
