#pragma once
#include <map>
#include <optional>

#include "base/records/Fields.h"
#include "engine/storage/IPlayerPrefs.h"
#include "platform/notifications/IPushNotificationService.h"

namespace varnholt {

struct SerializablePushNotification {
  std::string NotificationId;  // the phone's
  PushNotificationType NotificationType{};
  DateTime FireTime;  // on the player's own clock
  void Tell(Fields& f);
};

// Remembers the last notification of each type, also after it was shown, until another takes its place.
class PushNotificationPersistence {
 public:
  explicit PushNotificationPersistence(IPlayerPrefs& prefs);

  void RegisterNotification(const PushNotification& pushNotification, const std::string& notificationId);
  void ClearNotification(PushNotificationType type);
  std::optional<std::string> GetCachedNotificationId(PushNotificationType type) const;
  std::optional<DateTime> GetCachedNotificationFireTime(PushNotificationType type) const;

 private:
  void Remember();

  IPlayerPrefs& _prefs;
  std::map<PushNotificationType, SerializablePushNotification> _cache;
};

}  // namespace varnholt
