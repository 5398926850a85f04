#include "game/screen/messages/MessagesInstaller.h"

#include "base/container/Context.h"
#include "game/screen/messages/ConfirmationController.h"
#include "game/screen/messages/TextBannerController.h"

namespace varnholt {

void InstallMessages(Context& savegame) {
  savegame.Single<TextBannerService>();
  savegame.Single<ConfirmationService>();
}

void InstallMessageViews(Context& game) {
  game.Single<TextBannerView>();
  game.Single<TextBannerController>();
  game.Single<ConfirmationView>();
  game.Single<ConfirmationController>();
}

}  // namespace varnholt
