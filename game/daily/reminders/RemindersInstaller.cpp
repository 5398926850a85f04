#include "game/daily/reminders/RemindersInstaller.h"

#include "base/container/Context.h"
#include "game/daily/reminders/PushNotificationScheduler.h"

namespace varnholt {

void InstallReminders(Context& game) {
  game.Single<PushNotificationFactory>();
  game.Single<PushNotificationScheduler>();
}

}  // namespace varnholt
