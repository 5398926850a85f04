#pragma once
#include "base/time/Midnight.h"
#include "game/daily/missions/MissionRequirementPersistence.h"
#include "game/shell/ISessionService.h"

namespace varnholt {

// Counts the days on which the player was there, one after the other. A day without play begins anew.
class LoginStreak {
 public:
  struct Surroundings {
    const ISessionService& Sessions;
    const IDispatcher& Dispatcher;
    const WallClock& Clock;
  };
  LoginStreak(IDisposer& life, MissionRequirementPersistence& days, double required,
              const Surroundings& around);

 private:
  void UpdateProgress();
  void SetProgress(double days);
  DateTime LastActiveDay() const;

  MissionRequirementPersistence& _days;
  const double _required;
  const Surroundings& _around;
  Midnight _midnight;
};

}  // namespace varnholt
