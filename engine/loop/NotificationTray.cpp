#include "engine/loop/NotificationTray.h"

#include <algorithm>

#include "base/records/JsonRecord.h"
#include "engine/storage/StartProgram.h"

namespace varnholt {
namespace {

constexpr const char* kWaiting = "NotificationTray.Waiting";

struct Waiting {
  std::vector<NotificationTray::Notification> Notifications;
  void Tell(Fields& f) { f("Notifications", Notifications); }
};

}  // namespace

NotificationTray::NotificationTray(PreferenceStore& preferences, std::vector<std::string> command)
    : _preferences(preferences), _command(std::move(command)) {
  try {
    _waiting = FromJson<Waiting>(_preferences.Text(kWaiting, "{}")).Notifications;
  } catch (const std::exception&) {
    // Nobody is reminded of what can't be read.
  }
}

void NotificationTray::Schedule(Notification notification) {
  std::erase_if(_waiting, [&](const Notification& other) { return other.Id == notification.Id; });
  _waiting.push_back(std::move(notification));
  Remember();
}

void NotificationTray::Cancel(const std::string& id) {
  if (std::erase_if(_waiting, [&](const Notification& other) { return other.Id == id; })) Remember();
}

void NotificationTray::ShowDue(DateTime now) {
  for (const Notification& due : TakeDue(now)) {
    if (!_command.empty()) {
      std::vector<std::string> words = _command;
      words.insert(words.end(), {due.Title, due.Text});
      StartProgram(std::move(words));  // a desktop that shows none goes without
    }
    _shown.push_back(due);
    _onShown.OnNext(due);
  }
}

void NotificationTray::DropMissed(DateTime now) { TakeDue(now); }

std::optional<NotificationTray::Notification> NotificationTray::TakeShown() {
  if (_shown.empty()) return {};
  Notification first = std::move(_shown.front());
  _shown.pop_front();
  return first;
}

std::vector<NotificationTray::Notification> NotificationTray::TakeDue(DateTime now) {
  const auto isDue = [now](const Notification& waiting) { return waiting.FireTime <= now; };
  if (std::ranges::none_of(_waiting, isDue)) return {};
  std::vector<Notification> due;
  std::ranges::copy_if(_waiting, std::back_inserter(due), isDue);
  std::ranges::stable_sort(due, {}, &Notification::FireTime);
  std::erase_if(_waiting, isDue);
  Remember();
  return due;
}

void NotificationTray::Remember() { _preferences.Set(kWaiting, ToJson(Waiting{_waiting})); }

}  // namespace varnholt
