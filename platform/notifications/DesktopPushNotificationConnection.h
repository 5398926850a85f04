#pragma once
#include "base/container/Serves.h"
#include "base/logging/LogCalls.h"
#include "engine/loop/NotificationTray.h"
#include "platform/notifications/IPushNotificationConnection.h"

namespace varnholt {

// Shows notifications on the desktop, as long as the game runs there.
class DesktopPushNotificationConnection final : public IPushNotificationConnection {
 public:
  using Interfaces = Serves<IPushNotificationConnection>;
  explicit DesktopPushNotificationConnection(NotificationTray& tray)
      : _tray(tray), _received(tray.OnShown().Select([](const NotificationTray::Notification& shown) {
          return PushNotificationIntent{shown.Id, shown.Title, shown.Text, shown.IntentData};
        })) {}

  std::string Schedule(const PushNotification& data) override {
    const std::string id = LogText(static_cast<std::int32_t>(data.Type));  // only one of each type waits
    _tray.Schedule({id, data.Title, data.Text, data.IntentData, DateTime::FromLocal(data.FireTime)});
    return id;
  }
  void Cancel(const std::string& notificationId) override { _tray.Cancel(notificationId); }
  const Observable<PushNotificationIntent>& NotificationReceived() const override { return _received; }

 private:
  NotificationTray& _tray;
  const Observable<PushNotificationIntent> _received;
};

}  // namespace varnholt
