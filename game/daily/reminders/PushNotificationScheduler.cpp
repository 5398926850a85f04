#include "game/daily/reminders/PushNotificationScheduler.h"

#include <algorithm>
#include <cmath>

namespace varnholt {

void PushNotificationScheduler::Initialize() {
  CancelAll();  // the game may have been closed while it was minimised
  _around.Dispatcher.OnApplicationPauseEnter().Subscribe(_life, [this] {
    ScheduleAllShipsReturnedNotification();
    ScheduleMaxIdleTimeReachedNotification();
    ScheduleMaxEnergyReachedNotification();
  });
  _around.Dispatcher.OnApplicationPauseLeave().Subscribe(_life, [this] {
    CancelAll();
    ScheduleDay1Notification();
  });
}

void PushNotificationScheduler::ScheduleAllShipsReturnedNotification() {
  double longest = 0;
  for (const ShipModelPool::Ship& ship : _around.Ships.ShipModels())
    if (ship->Route.InProgress().Value()) longest = std::max(longest, ship->Route.RemainingSeconds().Value());
  if (longest > K_allShipsReturnedNotificationTimeThreshold)
    Schedule(PushNotificationType::AllShipsReturned, LocalNow() + TimeSpan::FromSeconds(longest));
}

void PushNotificationScheduler::ScheduleMaxIdleTimeReachedNotification() {
  if (_around.IdleEarnings.IdleCashPerSecond().Value() <= 0) return;  // no ship sails alone yet
  const auto seconds = static_cast<double>(_around.MaxIdleTime.MaxIdleTime().Value());
  Schedule(PushNotificationType::IdleCash, LocalNow() + TimeSpan::FromSeconds(seconds));
}

void PushNotificationScheduler::ScheduleMaxEnergyReachedNotification() {
  const std::int32_t cap = _around.EnergyRules.CapAmount;
  const double missing = std::min<double>(cap, cap - std::floor(_around.Energy.Amount().Value()));
  if (missing < 1) return;
  Schedule(PushNotificationType::MaxEnergyReached,
           _around.Energy.LastRechargedTimestamp().Value().ToLocal() +
               TimeSpan::FromSeconds(missing * _around.EnergyRules.RechargeTimeInSeconds));
}

// Only the first return of a day sets this reminder, to the same time tomorrow. One that was set further
// ahead by a wrong clock is set to tomorrow, too.
void PushNotificationScheduler::ScheduleDay1Notification() {
  const DateTime last =
      _around.Scheduled.GetCachedNotificationFireTime(PushNotificationType::Day1).value_or(DateTime{});
  const DateTime tomorrow = LocalNow() + TimeSpan::FromDays(1);
  if (last.Date() != tomorrow.Date()) Schedule(PushNotificationType::Day1, tomorrow);
}

void PushNotificationScheduler::CancelAll() {
  for (const auto type : {PushNotificationType::AllShipsReturned, PushNotificationType::IdleCash,
                          PushNotificationType::MaxEnergyReached})
    _around.Notifications.Cancel(type);
}

void PushNotificationScheduler::Schedule(PushNotificationType type, DateTime localTime) {
  _around.Notifications.Schedule(_around.Texts.Create(type, localTime));
}

}  // namespace varnholt
