/*
 * Registers the text banner and the confirmation question in the game context, each with its
 * service, view and controller, all as singles.
 */
#include "game/messages/MessagesInstaller.h"

#include "base/container/Context.h"
#include "game/messages/ConfirmationController.h"
#include "game/messages/TextBannerController.h"

namespace varnholt {

void InstallMessages(Context& game) {
  game.Single<TextBannerService>();
  game.Single<TextBannerView>();
  game.Single<TextBannerController>();
  game.Single<ConfirmationService>();
  game.Single<ConfirmationView>();
  game.Single<ConfirmationController>();
}

}  // namespace varnholt
