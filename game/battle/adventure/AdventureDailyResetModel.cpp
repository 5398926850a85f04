#include "game/battle/adventure/AdventureDailyResetModel.h"

namespace varnholt {

void AdventureDailyResetModel::BeginDay() {
  _waiting.Reset();  // the clock may have been set back: then the old day goes on
  if (!_around.Adventure.IsOfToday()) ScheduleReset();
  _midnight.Await([this] { BeginDay(); });
}

void AdventureDailyResetModel::ScheduleReset() {
  _waiting.Reset();
  _around.Places.Current()
      .Where([](SceneLocation place) { return place == SceneLocation::PreBattle; })
      .First()
      .Subscribe(_waiting, [this] {  // the map itself opens first
        _around.Clock.Timers().NextFrame(_waiting, [this] {
          if (_around.Launcher.IsInBattle())
            ScheduleReset();
          else
            Reset();
        });
      });
}

void AdventureDailyResetModel::Reset() {
  _around.Adventure.Reset(_around.Saga.BattleFormation());
  _onReset.OnNext();
}

}  // namespace varnholt
