#include "platform/notifications/PushNotificationPersistence.h"

#include <cstdlib>
#include <fmt/format.h>
#include <stdexcept>

#include "base/records/JsonRecord.h"

namespace varnholt {
namespace {

using Records = std::vector<SerializablePushNotification>;
constexpr std::size_t kOffsetLength = 6;  // +01:00

// With how far the player's clock is ahead: 2026-03-01T10:00:00+01:00
std::string WithOffset(DateTime local) {
  const std::int64_t minutes = (local - DateTime::FromLocal(local)).Ticks / TimeSpan::kPerSecond / 60;
  std::string text = local.ToIso();
  text.pop_back();
  return text + fmt::format("{}{:02}:{:02}", minutes < 0 ? '-' : '+', std::abs(minutes) / 60,
                            std::abs(minutes) % 60);
}

// The same moment on the clock that the player has now.
DateTime FromOffset(const std::string& text) {
  if (text.size() < kOffsetLength) throw std::invalid_argument("\"" + text + "\" is no time with an offset");
  const std::size_t end = text.size() - kOffsetLength;
  const DateTime wall = DateTime::Parse(text.substr(0, end));
  const TimeSpan offset =
      DateTime::Parse("2000-01-01T" + text.substr(end + 1) + ":00") - DateTime::Parse("2000-01-01T00:00:00");
  return (text[end] == '-' ? wall + offset : wall - offset).ToLocal();
}

}  // namespace

void SerializablePushNotification::Tell(Fields& f) {
  f("NotificationId", NotificationId);
  f("NotificationType", NotificationType);
  std::string time = WithOffset(FireTime);
  f("FireTime", time);
  FireTime = FromOffset(time);
}

PushNotificationPersistence::PushNotificationPersistence(IPlayerPrefs& prefs) : _prefs(prefs) {
  const std::string text = prefs.PushNotificationCache();
  if (text.empty()) return;
  Records records;
  try {
    ReadJson(text, JsonRules::Lenient, &records,
             [](void* r, Fields& f) { f.Value(*static_cast<Records*>(r)); });
  } catch (const std::exception&) {
    return;  // as if none had been scheduled: the game soon schedules them anew
  }
  for (SerializablePushNotification& record : records) _cache[record.NotificationType] = std::move(record);
}

void PushNotificationPersistence::RegisterNotification(const PushNotification& pushNotification,
                                                       const std::string& notificationId) {
  _cache[pushNotification.Type] = {notificationId, pushNotification.Type, pushNotification.FireTime};
  Remember();
}

void PushNotificationPersistence::ClearNotification(PushNotificationType type) {
  if (_cache.erase(type)) Remember();
}

std::optional<std::string> PushNotificationPersistence::GetCachedNotificationId(
    PushNotificationType type) const {
  const auto found = _cache.find(type);
  return found == _cache.end() ? std::nullopt : std::optional(found->second.NotificationId);
}

std::optional<DateTime> PushNotificationPersistence::GetCachedNotificationFireTime(
    PushNotificationType type) const {
  const auto found = _cache.find(type);
  return found == _cache.end() ? std::nullopt : std::optional(found->second.FireTime);
}

void PushNotificationPersistence::Remember() {
  Records records;
  for (const auto& [type, record] : _cache) records.push_back(record);
  _prefs.SetPushNotificationCache(AsJson(records).Text);
}

}  // namespace varnholt
