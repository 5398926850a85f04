#include "game/battle/adventure/AdventureDailyResetModel.h"

namespace varnholt {

void AdventureDailyResetModel::Initialize() {
  _midnight.IsExpired().IfTrue().Subscribe(
      _life, [this] { _around.Time.NextFrame(_life, [this] { CheckForReset(); }); });
  CheckForReset();
}

void AdventureDailyResetModel::CheckForReset() {
  const DateTime now = _around.Time.UtcNow().ToLocal();
  if (_around.Adventure.LastReset().Value().Date() < now.Date()) ScheduleReset();
  const TimeSpan left = now.Date() + TimeSpan::FromDays(1) - now;
  _midnight.StartFromNow(left.Ticks / TimeSpan::kPerSecond + 1);  // and a moment for the clocks
}

void AdventureDailyResetModel::ScheduleReset() {
  _waiting.Reset();
  _around.Places.Current()
      .Where([](SceneLocation place) { return place == SceneLocation::PreBattle; })
      .First()
      .Subscribe(_waiting, [this] {  // the map itself opens first
        _around.Time.NextFrame(_waiting, [this] {
          if (_around.Battles.IsInBattle())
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
