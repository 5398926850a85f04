/*
 * Binds one view to the shared model of the video gifts. ShowSteps draws the gifts along the bar
 * with their description, and ShowProgress the count and the filling. Each is run again when a
 * value it reads changes, and the claim button leads straight to the model.
 */
#include "game/videos/consecutiveads/ConsecutiveAdController.h"

#include "base/reactive/CombineLatest.h"
#include "base/reactive/Merge.h"

namespace varnholt {

ConsecutiveAdController::ConsecutiveAdController(const ConsecutiveAdView& view, IDisposer& life,
                                                 const Surroundings& around)
    : _view(view), _around(around) {
  ConsecutiveAdModel& model = around.VideoGifts;
  around.ShopUnlock.IsUnlocked().Subscribe(life, [this](bool unlocked) { _view.SetVisible(unlocked); });
  model.Claimable().Subscribe(life, [this](bool claimable) { _view.SetClaimable(claimable); });
  _view.ClaimButton().OnClickAsObservable().Subscribe(life, [&model] { model.ClaimReward(); });
  // The language and the mode without videos matter here as well, since the description depends on
  // both.
  MergeAsUnit(model.RewardsClaimed(), around.Ads.NoAdsModeEnabled(), around.Terms.Language())
      .Subscribe(life, [this] { ShowSteps(); });
  CombineAsUnit(model.AdsWatchedInTimeFrame(), model.RewardsClaimed()).Subscribe(life, [this] {
    ShowProgress();
  });
}

void ConsecutiveAdController::ShowSteps() {
  const auto& rewards = _around.VideoGifts.Rewards();
  const auto claimed = static_cast<std::size_t>(_around.VideoGifts.RewardsClaimed().Value());
  for (std::size_t i = 0; i < rewards.size(); ++i) {
    const auto& [videos, gems] = rewards[i];
    // Places are measured against the last step: with steps at 3, 5 and 10 videos the shares are
    // 0.3, 0.5 and 1.
    _view.SetStep(i, static_cast<float>(videos) / static_cast<float>(rewards.back().RequiredAds), videos,
                  LocalizationKeys::SuperCash(gems));
    _view.SetStepDone(i, i < claimed);
  }
  _view.SetDescription(_around.Terms.Get(claimed >= rewards.size() ? "ConsecutiveAdsAllClaimed"
                                         : _around.Ads.NoAdsModeEnabled().Value()
                                             ? "ConsecutiveAdsWithoutVideos"
                                             : "ConsecutiveAdsDescriptionText"));
}

void ConsecutiveAdController::ShowProgress() {
  const auto& rewards = _around.VideoGifts.Rewards();
  if (rewards.empty()) return;
  // Once all are claimed the count would point past the end, so the last step stays: 3 claimed of
  // 3 gives index 2.
  const auto next =
      std::min(static_cast<std::size_t>(_around.VideoGifts.RewardsClaimed().Value()), rewards.size() - 1);
  const std::int32_t watched = _around.VideoGifts.AdsWatchedInTimeFrame().Value();
  // The text counts towards the next step, but the bar towards the last. With steps at 3, 5 and
  // 10, one claimed and 4 watched, the text tells of 4 out of 5 while the bar goes to 0.4.
  _view.SetAdProgress(LocalizationKeys::XOutOfY(watched, rewards[next].RequiredAds),
                      static_cast<float>(watched) / static_cast<float>(rewards.back().RequiredAds),
                      _around.Tweening, _progress);
}

}  // namespace varnholt
