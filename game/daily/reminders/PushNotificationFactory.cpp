#include "game/daily/reminders/PushNotificationFactory.h"

#include <stdexcept>

namespace varnholt {
namespace {

std::string TermOf(PushNotificationType type) {
  switch (type) {
    case PushNotificationType::Day1:
      return "PushNotificationDay1";
    case PushNotificationType::IdleCash:
      return "PushNotificationIdleCash";
    case PushNotificationType::AllShipsReturned:
      return "PushNotificationAllShipsReturned";
    case PushNotificationType::MaxEnergyReached:
      return "PushNotificationMaxEnergyReached";
    case PushNotificationType::DailyRewards:
      return "PushNotificationDailyRewards";
    case PushNotificationType::Test:
      break;
  }
  throw std::logic_error("No text for the notification " + LogText(static_cast<std::int32_t>(type)));
}

}  // namespace

PushNotification PushNotificationFactory::Create(PushNotificationType type, DateTime fireTime) const {
  const std::string term = TermOf(type);
  return {type, _terms.Get(term + "Title"), _terms.Get(term + "Content"), fireTime};
}

}  // namespace varnholt
