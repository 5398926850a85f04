#pragma once
#include <algorithm>

#include "base/container/IInitializable.h"
#include "base/time/Midnight.h"
#include "game/balance/ConsecutiveAdConfig.h"
#include "game/economy/CurrencyParticleSystemTrigger.h"
#include "game/economy/SuperCashPersistence.h"
#include "game/reports/analytics/IAnalyticsLogger.h"
#include "game/videos/ads/IAdService.h"
#include "game/videos/consecutiveads/ConsecutiveAdPersistence.h"

namespace varnholt {

// Whoever watches several videos in a day gets gems for that, too, step by step. What was watched and not yet
// claimed counts for the next step, and for the next day.
class ConsecutiveAdModel final : public IInitializable {
 public:
  struct Surroundings {
    const ConsecutiveAdConfig& Config;
    const ConsecutiveAdPersistence& Today;
    const IAdService& Ads;
    SuperCashPersistence& SuperCash;
    CurrencyParticleSystemTrigger& Particles;
    IAnalyticsLogger& Diary;
    const WallClock& Clock;
  };
  ConsecutiveAdModel(IDisposer& life, const Surroundings& around);
  void Initialize() override;

  const std::vector<ConsecutiveAdRewardItem>& Rewards() const { return _rewards; }  // the smallest first
  const IReadOnlyReactiveProperty<std::int32_t>& RewardsClaimed() const {
    return _around.Today.RewardCountClaimedInTimeFrame();
  }
  // Of this day, as far as they count for a gift.
  const IReadOnlyReactiveProperty<std::int32_t>& AdsWatchedInTimeFrame() const { return _watched; }
  const IReadOnlyReactiveProperty<bool>& Claimable() const { return _claimable; }
  void ClaimReward();  // nothing happens unless it is claimable
  bool AllRewardsClaimed() const { return Claimed() == _rewards.size(); }

 private:
  std::size_t Claimed() const {  // never more than there are
    return std::min(static_cast<std::size_t>(std::max(RewardsClaimed().Value(), 0)), _rewards.size());
  }
  std::int32_t AdsBeforeThisReward() const {
    return Claimed() == 0 ? 0 : _rewards[Claimed() - 1].RequiredAds;
  }
  std::int32_t GetTotalAdsWatchedInTimeFrame() const;
  void Count();
  void BeginDay();

  IDisposer& _life;
  const Surroundings& _around;
  const std::vector<ConsecutiveAdRewardItem> _rewards;
  IReadOnlyReactiveProperty<std::int32_t> _watched;
  IReadOnlyReactiveProperty<bool> _claimable;
  Midnight _midnight;
};

}  // namespace varnholt
