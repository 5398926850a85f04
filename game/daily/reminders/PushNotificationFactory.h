#pragma once
#include "game/screen/texts/LocalizationKeys.h"
#include "platform/notifications/IPushNotificationService.h"

namespace varnholt {

// Writes a reminder in the language that the game speaks now.
class PushNotificationFactory {
 public:
  explicit PushNotificationFactory(const LocalizationKeys& terms) : _terms(terms) {}
  // `fireTime` on the player's own clock. Throws when the game has no words for that type.
  PushNotification Create(PushNotificationType type, DateTime fireTime) const;

 private:
  const LocalizationKeys& _terms;
};

}  // namespace varnholt
