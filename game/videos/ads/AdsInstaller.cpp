#include "game/videos/ads/AdsInstaller.h"

#include "base/container/Context.h"
#include "game/videos/ads/AdService.h"
#include "game/videos/ads/MediationRewardedVideoAdapter.h"
#include "game/videos/ads/NoAdsModel.h"
#include "game/videos/ads/VideoButtonController.h"
#include "game/videos/ads/VideoRewards.h"
#include "game/videos/ads/WatchedAds.h"

namespace varnholt {

void InstallAds(Context& root) {
  root.Single<DataPrivacyStatusProvider>();
  root.Single<AdEventSource>();
  root.Single<MediationRewardedVideoAdapter>();
  root.Single<AdService>();
}

void InstallAdRules(Context& savegame) { savegame.Single<VideoTrigger>(); }

void InstallAdViews(Context& game) {
  game.Single<NoAdsModel>();
  game.Single<VideoPlayer>();
  game.Makes<VideoButtonController>();
  game.Single<VideoRewards>();
  game.Single<WatchedAds>();
}

}  // namespace varnholt
