#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/IInitializable.h"
#include "game/balance/EnergyConfig.h"
#include "game/daily/reminders/PushNotificationFactory.h"
#include "game/economy/EnergyPersistence.h"
#include "game/fleet/IdleCashPerSecondProvider.h"
#include "game/fleet/ShipModelPool.h"
#include "game/idle/MaxIdleTimeProvider.h"
#include "platform/notifications/PushNotificationPersistence.h"

namespace varnholt {

// Calls the player back when there is something to do in the harbour, and on the next day in any case.
class PushNotificationScheduler final : public IInitializable {
 public:
  // Seconds: a sooner return isn't worth a reminder.
  static constexpr double K_allShipsReturnedNotificationTimeThreshold = 840;

  struct Surroundings {
    IPushNotificationService& Notifications;
    const PushNotificationPersistence& Scheduled;
    const PushNotificationFactory& Texts;
    const IDispatcher& Dispatcher;
    const Scheduler& Time;
    const ShipModelPool& Ships;
    const EnergyPersistence& Energy;
    const EnergyConfig& EnergyRules;
    const MaxIdleTimeProvider& MaxIdleTime;
    const IdleCashPerSecondProvider& IdleEarnings;
  };
  PushNotificationScheduler(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}
  void Initialize() override;

 private:
  void ScheduleAllShipsReturnedNotification();
  void ScheduleMaxIdleTimeReachedNotification();
  void ScheduleMaxEnergyReachedNotification();
  void ScheduleDay1Notification();
  void CancelAll();  // but for the one of the next day, which stays
  void Schedule(PushNotificationType type, DateTime localTime);
  DateTime LocalNow() const { return _around.Time.UtcNow().ToLocal(); }

  IDisposer& _life;
  const Surroundings& _around;
};

}  // namespace varnholt
