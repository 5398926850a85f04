/*
 * Fills the calendar's panel on each opening and keeps it in step with the model. Every
 * subscription ends with that opening. The button and the pages lead to the same Collect, and the
 * resulting changes of day and collectability come back to redraw the pages.
 */
#include "game/daily/calendar/DailyRewardsPanelController.h"

#include "base/reactive/CombineLatest.h"
#include "game/balance/RewardType.h"

namespace varnholt {

void DailyRewardsPanelController::Show(IDisposer& open) {
  for (const DailyRewardsMapping& gift : _around.Config.DailyRewards) ShowDay(open, gift);
  // The button reads as a claim while the gift waits, else it counts down to the next one.
  CombineLatest(_around.Calendar.CanCollect(), _around.Calendar.NextRewardSecondsRemaining(),
                [this](bool can, std::int64_t seconds) {
                  return std::pair(can, can ? _around.Texts.Get("Claim") : CalendarTexts::TimeLeft(seconds));
                })
      .Subscribe(open, [this](const std::pair<bool, std::string>& button) {
        View().SetCollectButton(button.first, button.second);
      });
  View().CollectButton().OnClickAsObservable().Subscribe(open, [this] { _around.Calendar.Collect(); });
  // A disabled button still answers, with a banner.
  View().CollectButton().OnClickNonInteractableAsObservable().Subscribe(open, [this] { ComeBackTomorrow(); });
}

void DailyRewardsPanelController::ShowDay(IDisposer& open, const DailyRewardsMapping& gift) {
  // The subscriptions below keep this reference; the view's pages must stay where they are.
  DailyRewardItemView& item = View().GetRewardItemView(gift.Day);
  item.SetDay(_around.Texts.Day(gift.Day));
  item.SetReward(
      _around.Pictures.GetRewardSprite(gift.RewardType, gift.SubItem),
      _around.RewardDescriptions.GetDailyRewardsDescription(gift.RewardType, gift.SubItem, gift.Amount));
  // For this reward type the sub-item serves as the chest's id.
  if (gift.RewardType == RewardType::ShipPartsChestsConsumable) item.SetChest(gift.SubItem);
  // The state hangs on both: at midnight the gift becomes collectable though the day's number
  // stays the same.
  CombineAsUnit(_around.Calendar.CurrentDay(), _around.Calendar.CanCollect())
      .Subscribe(open, [this, &item, day = gift.Day] { item.SetState(StateOf(day)); });
  item.RewardButton().OnClickAsObservable().Subscribe(open, [this, day = gift.Day] {
    if (StateOf(day) == DailyRewardItemView::State::Today)
      _around.Calendar.Collect();
    else if (!_around.Calendar.IsDayCollected(day))
      ComeBackTomorrow();
  });
}

DailyRewardItemView::State DailyRewardsPanelController::StateOf(std::int32_t day) const {
  using enum DailyRewardItemView::State;
  if (_around.Calendar.IsDayCollected(day)) return Collected;
  // Once day 3 is taken, day 4 is current but still Upcoming until it can be collected.
  return _around.Calendar.IsCurrentDay(day) && _around.Calendar.CanCollect().Value() ? Today : Upcoming;
}

}  // namespace varnholt
