#pragma once
#include <algorithm>
#include <optional>

#include "base/app/IDispatcher.h"
#include "base/json/SerializableTimestamp.h"
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Scheduler.h"
#include "base/reactive/Subject.h"

namespace varnholt {

// The clock was set back, or it now shows the time of another zone.
struct ClockChange {
  DateTime Before, Now;
  bool IsSure = true;  // otherwise it may have been wrong only for a moment, and no time left is taken away
  // What was past stays past. Where it would lie ahead now, it is as long ago as it was.
  DateTime Past(DateTime moment) const {
    return moment <= Now || !IsSure ? moment : Now - std::max(TimeSpan(), Before - moment);
  }
};

// The player's clock, for whoever remembers when something was. It may have run ahead for a while, or come
// from another time zone: nobody shall wait until it shows that time again. So a past moment that lies in the
// future is mended as soon as it is seen, at a start and while playing, and told anew with each change of the
// clock, as what follows from it may be another thing now.
class WallClock {
 public:
  WallClock(Scheduler& time, const IDispatcher& dispatcher, IDisposer& life);

  // An island was saved when the game believed `left`, and the device's own clock said `said`.
  void GoOnFrom(DateTime left, DateTime said);

  DateTime UtcNow() const { return _time.UtcNow(); }
  DateTime DeviceSays() const { return _time.DeviceSays(); }
  DateTime LocalNow() const { return UtcNow().ToLocal(); }
  DateTime Today() const { return UtcNow().LocalDate(); }  // the player's date

  // Since when something goes on, such as a boost: it has the time left that it had.
  ReactiveProperty<DateTime> RememberedMoment(IDisposer& owner, SerializableTimestamp& stored) const;
  // When something was done last that there is once a day, on the player's own clock. After a journey to the
  // west that may be later than now: then it was now, and the next day there is the next one.
  ReactiveProperty<DateTime> RememberedDay(IDisposer& owner, SerializableTimestamp& stored) const;
  // For what is remembered in another way: calls at once, and with each change. Like the two above it is for
  // what the savegame brought along, before anything new is written there.
  void KeepPast(IDisposer& owner, Fn<void(const ClockChange&)> mend) const {
    if (_mistake) mend(*_mistake);
    mend({UtcNow(), UtcNow()});
    _changed.Subscribe(owner, std::move(mend));
  }
  const Observable<ClockChange>& Changed() const { return _changed; }

  Scheduler& Timers() const { return _time; }
  const IDispatcher& Dispatcher() const { return _dispatcher; }

 private:
  void Look();
  std::optional<ClockChange> FindMistake(DateTime left, DateTime said);

  Scheduler& _time;
  const IDispatcher& _dispatcher;
  DateTime _lastLook, _localThen;
  // Whoever was away for long enough has shown that the clock was right when he left, and not the game. What
  // it remembers is mended for that moment: the absence has really passed, and may have brought a new day.
  DateTime _left, _said;  // what the game believed when it was minimised, and what the clock said
  std::optional<ClockChange> _mistake;  // in the savegame
  Subject<ClockChange> _changed;
};

}  // namespace varnholt
