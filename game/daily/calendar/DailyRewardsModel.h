/*
 * Holds the rules of the daily gift between the saved calendar and its views. Views read the
 * properties and call Collect; the model then updates the saved day, announces the claim and gives
 * the reward. The day on show is the next one to collect, not the date.
 */
#pragma once
#include "base/container/IInitializable.h"
#include "base/time/Midnight.h"
#include "game/balance/DailyRewardsConfig.h"
#include "game/daily/calendar/DailyRewardsPersistence.h"
#include "game/reports/analytics/IAnalyticsLogger.h"
#include "game/rewards/gifts/IRewardProcessor.h"
#include "game/shop/IShopUnlockModel.h"

namespace varnholt {

// A gift for each day on which the player comes back. Who misses a day goes on where the calendar stood.
class DailyRewardsModel final : public IInitializable {
 public:
  struct Surroundings {
    DailyRewardsPersistence& CalendarDays;
    const DailyRewardsConfig& Config;
    const IShopUnlockModel& ShopUnlock;
    IRewardProcessor& Rewards;
    IAnalyticsLogger& Diary;
    const WallClock& Clock;
    const IDispatcher& Dispatcher;
  };
  DailyRewardsModel(IDisposer& life, const Surroundings& around)
      : _life(life), _around(around), _midnight(around.Clock, life) {}
  void Initialize() override;

  // The calendar has no lock of its own; it opens together with the shop.
  const IReadOnlyReactiveProperty<bool>& IsUnlocked() const { return _around.ShopUnlock.IsUnlocked(); }
  const IReadOnlyReactiveProperty<bool>& CanCollect() const { return _canCollect; }
  void Collect();  // nothing happens unless it can be collected
  // Fires when the day has already moved on but the reward is not yet processed.
  const Observable<Unit>& OnClaim() const { return _onClaim; }
  const IReadOnlyReactiveProperty<std::int64_t>& NextRewardSecondsRemaining() const {
    return _midnight.SecondsLeft();
  }

  const IReadOnlyReactiveProperty<std::int32_t>& CurrentDay() const {
    return _around.CalendarDays.CurrentDay();
  }
  // Compares numbers only: with CurrentDay at 4, days 1 to 3 are collected.
  bool IsDayCollected(std::int32_t day) const { return day < CurrentDay().Value(); }
  // True also after today's gift was taken, when the current day is tomorrow's. Ask CanCollect too
  // to know whether it waits.
  bool IsCurrentDay(std::int32_t day) const { return day == CurrentDay().Value(); }
  bool IsIsUpcomingDay(std::int32_t day) const { return day > CurrentDay().Value(); }

 private:
  void Update();

  IDisposer& _life;
  // Kept by reference, so the struct itself must outlive the model, not just what it refers to.
  const Surroundings& _around;
  ReactiveProperty<bool> _canCollect;
  Subject<Unit> _onClaim;
  Midnight _midnight;
};

}  // namespace varnholt
