#pragma once
#include "base/container/Serves.h"
#include "base/reactive/Scheduler.h"
#include "platform/notifications/IPushNotificationConnection.h"
#include "platform/notifications/PushNotificationPersistence.h"

namespace varnholt {

class PushNotificationService final : public IPushNotificationService {
 public:
  using Interfaces = Serves<IPushNotificationService>;
  PushNotificationService(IPushNotificationConnection& connection, PushNotificationPersistence& persistence,
                          const Scheduler& time)
      : _connection(connection), _persistence(persistence), _time(time) {}

  const Observable<PushNotificationIntent>& NotificationReceived() const override {
    return _connection.NotificationReceived();
  }
  void Schedule(const PushNotification& data) override {
    if (data.FireTime < _time.UtcNow().ToLocal()) return;
    Cancel(data.Type);
    _persistence.RegisterNotification(data, _connection.Schedule(data));
  }
  void Cancel(PushNotificationType pushNotificationType) override {
    const auto id = _persistence.GetCachedNotificationId(pushNotificationType);
    if (!id) return;
    _connection.Cancel(*id);
    _persistence.ClearNotification(pushNotificationType);
  }

 private:
  IPushNotificationConnection& _connection;
  PushNotificationPersistence& _persistence;
  const Scheduler& _time;
};

}  // namespace varnholt
