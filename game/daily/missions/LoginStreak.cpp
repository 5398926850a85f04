#include "game/daily/missions/LoginStreak.h"

#include <algorithm>

namespace varnholt {

LoginStreak::LoginStreak(IDisposer& life, MissionRequirementPersistence& days, double required,
                         const Surroundings& around)
    : _days(days), _required(required), _around(around), _midnight(around.Clock, life) {
  // It may have counted on a clock that was ahead, or in a time zone further east.
  around.Clock.KeepPast(life, [&days](const ClockChange& change) {
    const DateTime day = change.Now.LocalDate();
    if (days.CustomObj() > day.Ticks) days.SetCustomObject(day.Ticks);
  });
  around.Sessions.LastSessionEndTimestampUtcTicks().Subscribe(life, [this] { UpdateProgress(); });
  around.Dispatcher.OnApplicationPauseLeave().Subscribe(life, [this] { UpdateProgress(); });
}

// Who plays through midnight was there on both days, though the last session ended before.
DateTime LoginStreak::LastActiveDay() const {
  const DateTime lastSession{_around.Sessions.LastSessionEndTimestampUtcTicks().Value()};
  return std::max(lastSession.Ticks ? lastSession.LocalDate() : DateTime(),
                  DateTime{_days.CustomObj().value_or(0)});
}

void LoginStreak::UpdateProgress() {
  const double progress = _days.Progress().Value();
  if (progress >= _required) return;
  const DateTime today = _around.Clock.Today();
  const TimeSpan absence = today - LastActiveDay();
  // After a night flight to the east the last session seems to have ended today, though it was yesterday for
  // the player: so an absence of no days counts on, too.
  SetProgress(absence > TimeSpan::FromDays(1) || progress == 0 ? 1 : progress + 1);
  _midnight.Await([this] { UpdateProgress(); });
}

void LoginStreak::SetProgress(double days) {
  const DateTime today = _around.Clock.Today();
  if (_days.CustomObj() >= today.Ticks) return;  // each day counts once
  _days.SetProgress(days);
  _days.SetCustomObject(today.Ticks);
}

}  // namespace varnholt
