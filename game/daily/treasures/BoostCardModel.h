#pragma once
#include "base/container/Factory.h"
#include "base/time/SyncedCountdownTimer.h"
#include "game/balance/BoostCardsConfig.h"
#include "game/daily/treasures/BoostCardsPersistence.h"
#include "game/economy/CashPersistence.h"
#include "game/economy/SuperCashPersistence.h"
#include "game/economy/boosts/BoostPersistence.h"
#include "game/reports/analytics/IAnalyticsLogger.h"

namespace varnholt {

enum class BoostCardStateType : std::int32_t { NotAcquired = 0, Ready = 1, Active = 2, OnCoolDown = 3 };

// A treasure. Once it is the player's it can be played again and again; after each time it sleeps for a
// while.
class BoostCardModel {
 public:
  struct Surroundings {
    BoostCardsPersistence& OwnCards;
    BoostPersistence& TimedBoosts;
    CashPersistence& Cash;
    SuperCashPersistence& SuperCash;
    IAnalyticsLogger& Diary;
    IMVPLogger& Log;
    Scheduler& Time;
    const IDispatcher& Dispatcher;
  };
  using Factory = varnholt::Factory<BoostCardModel(const BoostCardsMapping& card)>;
  BoostCardModel(const BoostCardsMapping& card, IDisposer& life, const Surroundings& around);

  const BoostCardsMapping& Data() const { return _card; }
  const IReadOnlyReactiveProperty<BoostCardStateType>& BoostCardState() const { return _state; }
  // Seconds until the present state ends.
  const IReadOnlyReactiveProperty<std::int64_t>& CurrentTimer() const { return _timer.SecondsLeft(); }

  const IReadOnlyReactiveProperty<bool>& CanBuy() const { return _canBuy; }
  void Acquire();   // for what it costs; a video has been watched by then
  void Activate();  // when it is ready
  const Observable<Unit>& BoostCardAcquiredFeedback() const { return _acquired; }

 private:
  void Follow();
  void Update();
  bool Pay();

  const BoostCardsMapping& _card;
  IDisposer& _life;
  const Surroundings& _around;
  ReactiveProperty<BoostCardStateType> _state{BoostCardStateType::NotAcquired};
  IReadOnlyReactiveProperty<bool> _canBuy;
  Subject<Unit> _acquired;
  SyncedCountdownTimer _timer;
  CustomLifecycle _untilNext;
};

}  // namespace varnholt
