#include "base/time/WallClock.h"

#include <algorithm>
#include <utility>

#include "base/reactive/ReactiveExtensions.h"

namespace varnholt {
namespace {

ReactiveProperty<DateTime> Remembered(IDisposer& owner, SerializableTimestamp& stored, const WallClock& clock,
                                      DateTime (*past)(const ClockChange&, DateTime)) {
  const auto moment =
      GetReactivePersistence(owner, stored.Time(), [&stored](DateTime time) { stored = time; });
  clock.KeepPast(
      owner, [moment, past](const ClockChange& change) { moment.SetForced(past(change, moment.Value())); });
  return moment;
}

}  // namespace

WallClock::WallClock(Scheduler& time, const IDispatcher& dispatcher, IDisposer& life)
    : _time(time), _dispatcher(dispatcher), _lastLook(UtcNow()), _localThen(_lastLook.ToLocal()) {
  constexpr std::int64_t kOften = 330;  // milliseconds
  time.Every(life, kOften, kOften, [this] { Look(); });
  dispatcher.OnApplicationPause().Subscribe(life, [this](bool isLeft) {
    if (isLeft) {
      _left = UtcNow();
      _said = DeviceSays();
      return;
    }
    if (const auto mistake = FindMistake(_left, _said)) _changed.OnNext(*mistake);
    Look();
  });
}

void WallClock::GoOnFrom(DateTime left, DateTime said) {
  _mistake = FindMistake(left, said);
  if (!_mistake) _time.GoOnFrom(left);
}

std::optional<ClockChange> WallClock::FindMistake(DateTime left, DateTime said) {
  if (!_time.EndDoubt(left, said)) return {};
  return ClockChange{left, said, UtcNow() < left};
}

void WallClock::Look() {
  const DateTime now = UtcNow(), before = std::exchange(_lastLook, now);
  const bool hasTravelled = std::exchange(_localThen, now.ToLocal()) != before.ToLocal();
  if (hasTravelled || now < before) _changed.OnNext({std::max(before, now), now});
}

ReactiveProperty<DateTime> WallClock::RememberedMoment(IDisposer& owner,
                                                       SerializableTimestamp& stored) const {
  return Remembered(owner, stored, *this,
                    [](const ClockChange& change, DateTime moment) { return change.Past(moment); });
}

ReactiveProperty<DateTime> WallClock::RememberedDay(IDisposer& owner, SerializableTimestamp& stored) const {
  return Remembered(owner, stored, *this, [](const ClockChange& change, DateTime moment) {
    return std::min(moment, change.Now.ToLocal());
  });
}

}  // namespace varnholt
