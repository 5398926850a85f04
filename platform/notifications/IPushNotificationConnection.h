#pragma once
#include "platform/notifications/IPushNotificationService.h"

namespace varnholt {

// The phone's own notifications. They wait and are shown whether or not the game runs.
class IPushNotificationConnection {
 public:
  virtual ~IPushNotificationConnection() = default;
  // Returns the id to cancel it by, also in a later run.
  virtual std::string Schedule(const PushNotification& data) = 0;
  virtual void Cancel(const std::string& notificationId) = 0;
  virtual const Observable<PushNotificationIntent>& NotificationReceived() const = 0;
};

}  // namespace varnholt
