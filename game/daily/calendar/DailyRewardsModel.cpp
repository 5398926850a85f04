/*
 * Decides when a gift can be collected and hands it out. Unlocking, a changed day or collection
 * time, the return from a pause and midnight all lead to Update, which works the answer out anew.
 */
#include "game/daily/calendar/DailyRewardsModel.h"

#include "game/balance/RewardItem.h"
#include "game/balance/RowOf.h"

namespace varnholt {

void DailyRewardsModel::Initialize() {
  const DailyRewardsPersistence& calendar = _around.CalendarDays;
  IsUnlocked().Subscribe(_life, [this] { Update(); });
  calendar.CurrentDay().Skip(1).Subscribe(_life, [this] { Update(); });
  calendar.LastCollectedTimestamp().Skip(1).Subscribe(_life, [this] { Update(); });
  // The date may have changed while the game was paused.
  _around.Dispatcher.OnApplicationPauseLeave().Subscribe(_life, [this] { Update(); });
}

void DailyRewardsModel::Update() {
  const bool can = IsUnlocked().Value() && !_around.CalendarDays.IsCollectedToday();
  // Looked at only when a gift is due. With seven days, CurrentDay is 8 after the last gift, and
  // the calendar stays fully ticked off for the rest of that day.
  if (can && CurrentDay().Value() > _around.Config.MaxRewardDays())
    return _around.CalendarDays.Reset();  // the changed day calls Update again
  _canCollect.Set(can);
  _midnight.Await([this] { Update(); });
}

void DailyRewardsModel::Collect() {
  if (!_canCollect.Value()) return;
  // Looked up before SetRewardCollected raises the day: on day 3 this is the third gift, though
  // CurrentDay is 4 afterwards.
  const DailyRewardsMapping& gift = RowOf(_around.Config.DailyRewards, &DailyRewardsMapping::Day,
                                          CurrentDay().Value(), "DailyRewardsConfig");
  _around.CalendarDays.SetRewardCollected();  // first: whatever happens with the gift, it is given once
  _onClaim.OnNext();
  const RewardItem item{gift.RewardType, gift.SubItem, static_cast<double>(gift.Amount)};
  _around.Rewards.ProcessReward(item, false);
  _around.Diary.LogDailyRewardCollected(item, gift.Day);
}

}  // namespace varnholt
