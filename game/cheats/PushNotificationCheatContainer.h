#pragma once
#include "base/reactive/Scheduler.h"
#include "game/cheats/AbstractCheatContainer.h"
#include "platform/notifications/IPushNotificationService.h"

namespace varnholt {

class PushNotificationCheatContainer final : public AbstractCheatContainer {
 public:
  PushNotificationCheatContainer(IDisposer& life, CheatConsole& console, const Scheduler& time,
                                 IPushNotificationService& notifications)
      : AbstractCheatContainer(life, console) {
    Category("Push Notifications");
    Key("ScheduleTestNotification", [&time, &notifications] {
      notifications.Schedule({PushNotificationType::Test, "Test Title", "Test Text",
                              time.UtcNow().ToLocal() + TimeSpan::FromSeconds(5)});
    });
  }
};

}  // namespace varnholt
