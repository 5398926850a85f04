#include "game/idle/IdleCashModel.h"

#include <algorithm>

namespace varnholt {

IdleCashModel::IdleCashModel(IDisposer& life, IdleSavegame& savegame,
                             const ApplicationTimePersistence& lastSaved,
                             const MaxIdleTimeProvider& maxIdleTime, IdleCashCalculationModel& trips,
                             CashPersistence& cash, ISavegameScheduler& savegameScheduler, TimeService& time,
                             IDispatcher& dispatcher)
    : _life(life),
      _savegame(savegame),
      _lastSaved(lastSaved),
      _maxIdleTime(maxIdleTime),
      _trips(trips),
      _cash(cash),
      _savegameScheduler(savegameScheduler),
      _time(time),
      _dispatcher(dispatcher) {
  // Before the last save of this run, which is why it can't wait for Initialize.
  dispatcher.OnApplicationQuit().Subscribe(life, [this] { Pay(); });
}

void IdleCashModel::Initialize() {
  _dispatcher.OnApplicationPauseLeave().Subscribe(_life, [this] { SettleAbsence(); });
  SettleAbsence();
}

void IdleCashModel::SettleAbsence() {
  const std::int64_t away = SecondsAway();
  Settle(away, away > kMinIdleTime);
}

void IdleCashModel::Settle(std::int64_t away, bool isLong) {
  const std::int64_t rewarded = std::min(away, _maxIdleTime.MaxIdleTime().Value());
  _trips.UpdateRewardsForSeconds(rewarded, away);
  _savegame.OfflineSeconds = isLong ? away : 0;
  if (isLong && Unclaimed() > 0) {
    _collecting = true;
    _triggerPanelOpen.OnNext({Unclaimed(), rewarded, away, BestShip()});
  } else if (!_collecting) {
    Pay();
  }
  _savegameScheduler.SaveAll();  // this absence must not count again
}

std::int64_t IdleCashModel::SecondsAway() const {
  if (_lastSaved.LastSavedTimeStamp() == DateTime{}) return 0;
  return _time.GetSecondsUntilNow(_lastSaved.LastSavedTimeStamp());
}

double IdleCashModel::Unclaimed() const {
  double total = 0;
  for (const RoutesCollectedData& route : _savegame.UnclaimedIdleRoutes) total += route.TotalCash;
  return total;
}

std::int32_t IdleCashModel::BestShip() const {
  return std::ranges::max(_savegame.UnclaimedIdleRoutes, {}, &RoutesCollectedData::TotalCash).ShipType;
}

void IdleCashModel::GiveIdleCashWithMultiplier(double multiplier) {
  Pay(multiplier);
  _savegameScheduler.SaveAll();
}

void IdleCashModel::Pay(double multiplier) {
  if (const double cash = Unclaimed(); cash > 0) _cash.Add(cash * multiplier);
  _savegame.UnclaimedIdleRoutes.clear();
  _savegame.OfflineSeconds = 0;
  _collecting = false;
}

}  // namespace varnholt
