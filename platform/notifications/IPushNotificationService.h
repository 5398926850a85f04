#pragma once
#include <cstdint>
#include <string>

#include "base/reactive/Observable.h"
#include "base/time/DateTime.h"

namespace varnholt {

enum class PushNotificationType : std::int32_t {
  Test = 0,
  Day1 = 100,
  IdleCash = 200,
  AllShipsReturned = 300,
  MaxEnergyReached = 400,
  DailyRewards = 500,
};

// A word that the phone says while the game is closed.
struct PushNotification {
  PushNotificationType Type = PushNotificationType::Test;
  std::string Title, Text;
  DateTime FireTime = {};  // on the player's own clock
  std::string IntentData = {};
};

// What the phone hands back with one that it has shown.
struct PushNotificationIntent {
  std::string Id, Title, Text, IntentData;
};

// Calls the player back to the harbour. At most one of each type waits.
class IPushNotificationService {
 public:
  virtual ~IPushNotificationService() = default;
  // Shown while the game runs.
  virtual const Observable<PushNotificationIntent>& NotificationReceived() const = 0;
  // Takes the place of one of this type that waits. Nothing happens when its time has passed.
  virtual void Schedule(const PushNotification& data) = 0;
  virtual void Cancel(PushNotificationType pushNotificationType) = 0;
};

}  // namespace varnholt
