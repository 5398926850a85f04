/*
 * Listens for claims and schedules a push notification for the next gift. Nothing is scheduled at
 * start, only when a gift is claimed while this object's life lasts.
 */
#pragma once
#include "game/daily/calendar/DailyRewardsModel.h"
#include "game/daily/reminders/PushNotificationFactory.h"

namespace varnholt {

// Tells the player of the next gift, a day after this one.
class DailyRewardsReminder final : public IInitializable {
 public:
  DailyRewardsReminder(IDisposer& life, const DailyRewardsModel& calendar, const Scheduler& time,
                       const PushNotificationFactory& texts, IPushNotificationService& notifications)
      : _life(life), _calendar(calendar), _time(time), _texts(texts), _notifications(notifications) {}
  void Initialize() override {
    _calendar.OnClaim().Subscribe(_life, [this] {
      // The same local time on the next day, not midnight when the gift is ready: claimed at
      // 18:30, it reminds at 18:30.
      const DateTime tomorrow = _time.UtcNow().ToLocal() + TimeSpan::FromDays(1);
      _notifications.Schedule(_texts.Create(PushNotificationType::DailyRewards, tomorrow));
    });
  }

 private:
  IDisposer& _life;
  const DailyRewardsModel& _calendar;
  const Scheduler& _time;
  const PushNotificationFactory& _texts;
  IPushNotificationService& _notifications;
};

}  // namespace varnholt
