#include "game/messages/MessagesInstaller.h"

#include "base/container/Context.h"
#include "game/messages/ConfirmationController.h"
#include "game/messages/TextBannerController.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

void InstallMessages(Context& root) {
  root.Single<LocalizationKeys>();
  root.Single<TextBannerService>();
  root.Single<ConfirmationService>();
}

void InstallMessageViews(Context& game) {
  game.Single<TextBannerView>();
  game.Single<TextBannerController>();
  game.Single<ConfirmationView>();
  game.Single<ConfirmationController>();
}

}  // namespace varnholt
