#include "game/messages/MessagesInstaller.h"

#include "base/container/Context.h"
#include "game/messages/ConfirmationService.h"
#include "game/messages/TextBannerService.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

void InstallMessages(Context& root) {
  root.Single<LocalizationKeys>();
  root.Single<TextBannerService>();
  root.Single<ConfirmationService>();
}

}  // namespace varnholt
