#include "game/ads/AdsInstaller.h"

#include "base/container/Context.h"
#include "game/ads/AdService.h"
#include "game/ads/MediationRewardedVideoAdapter.h"
#include "game/ads/NoAdsModel.h"
#include "game/ads/VideoButtonController.h"
#include "game/ads/VideoRewards.h"
#include "game/ads/WatchedAds.h"

namespace varnholt {

void InstallAds(Context& root) {
  root.Single<DataPrivacyStatusProvider>();
  root.Single<AdEventSource>();
  root.Single<MediationRewardedVideoAdapter>();
  root.Single<AdService>();
}

void InstallAdViews(Context& game) {
  game.Single<NoAdsModel>();
  game.Single<VideoPlayer>();
  game.Makes<VideoButtonController>();
  game.Single<VideoRewards>();
  game.Single<WatchedAds>();
}

}  // namespace varnholt
