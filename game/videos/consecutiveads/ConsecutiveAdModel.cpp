/*
 * Counts processed videos and turns them into gems, step by step. Only the videos not yet claimed
 * are stored; the total is worked out from them and from the last claimed step. Claiming uses up
 * videos, and a new day sets back the claimed steps alone.
 */
#include "game/videos/consecutiveads/ConsecutiveAdModel.h"

#include <algorithm>

#include "base/reactive/CombineLatest.h"
#include "game/reports/analytics/AnalyticsKeys.h"

namespace varnholt {
namespace {

// Sorted by gems, while other code takes the last item as the one with the most videos. Gems and
// required videos must therefore rise together in the config.
std::vector<ConsecutiveAdRewardItem> InOrder(std::vector<ConsecutiveAdRewardItem> rewards) {
  std::ranges::sort(rewards, {}, &ConsecutiveAdRewardItem::GemRewardAmount);
  return rewards;
}

}  // namespace

ConsecutiveAdModel::ConsecutiveAdModel(IDisposer& life, const Surroundings& around)
    : _life(life),
      _around(around),
      _rewards(InOrder(around.Config.ConsecutiveAdRewardItems)),
      _watched(ToProperty(
          CombineAsUnit(around.Today.UnclaimedRewardedAds(), RewardsClaimed()).Select([this](Unit) {
            return GetTotalAdsWatchedInTimeFrame();
          }),
          life)),
      _claimable(ToProperty(CombineAsUnit(_watched, RewardsClaimed()).Select([this](Unit) {
        // AllRewardsClaimed() must be asked first, as Claimed() would then be an index past the
        // end.
        return !AllRewardsClaimed() && GetTotalAdsWatchedInTimeFrame() >= _rewards[Claimed()].RequiredAds;
      }),
                            life)),
      _midnight(around.Clock, life) {}

void ConsecutiveAdModel::Initialize() {
  BeginDay();
  _around.Ads.AdProcessedCallback().Subscribe(_life, [this] { Count(); });
}

std::int32_t ConsecutiveAdModel::GetTotalAdsWatchedInTimeFrame() const {
  // With steps at 3 and 5, one claimed and 1 video unclaimed, the total is 3 + 1 = 4.
  return AllRewardsClaimed() ? AdsBeforeThisReward()
                             : AdsBeforeThisReward() + _around.Today.UnclaimedRewardedAds().Value();
}

void ConsecutiveAdModel::Count() {
  // Videos beyond the last step are not counted, so they can't be saved up for tomorrow.
  if (_rewards.empty() || GetTotalAdsWatchedInTimeFrame() >= _rewards.back().RequiredAds) return;
  const auto& unclaimed = _around.Today.UnclaimedRewardedAds();
  unclaimed.Set(unclaimed.Value() + 1);
}

void ConsecutiveAdModel::ClaimReward() {
  if (!_claimable.Value()) return;
  const auto& [required, gems] = _rewards[Claimed()];
  const auto& unclaimed = _around.Today.UnclaimedRewardedAds();
  _around.SuperCash.Add(gems);
  // Takes only what this step needs beyond the one before: from 3 to 5 that is 2. It must come
  // before the claimed count rises, or the difference would be 0 and nothing be used up.
  unclaimed.Set(unclaimed.Value() - (required - AdsBeforeThisReward()));
  _around.Today.RewardCountClaimedInTimeFrame().Set(RewardsClaimed().Value() + 1);
  _around.Particles.TriggerCurrencyParticles(CurrencyType::SuperCash);
  _around.Diary.LogSupercashReceived(gems, AnalyticsKeys::ConsecutiveAdsRewards);
}

void ConsecutiveAdModel::BeginDay() {
  const DateTime today = _around.Clock.Today();
  // Only a later date resets, so a clock that was put back gives no second round.
  if (_around.Today.LastRewardCountReset().Value().Date() < today) {
    _around.Today.RewardCountClaimedInTimeFrame().Set(0);
    _around.Today.LastRewardCountReset().Set(today);
  }
  // Waits anew each time, so the day also changes while the game is running.
  _midnight.Await([this] { BeginDay(); });
}

}  // namespace varnholt
