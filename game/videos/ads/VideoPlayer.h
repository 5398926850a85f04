#pragma once
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/videos/ads/IAdService.h"
#include "game/videos/ads/VideoButton.h"

namespace varnholt {

// Plays a video, or says why that can't be.
class VideoPlayer {
 public:
  VideoPlayer(IAdService& ads, TextBannerService& banners, const LocalizationKeys& terms)
      : _ads(ads), _banners(banners), _terms(terms) {}

  const IAdService& Ads() const { return _ads; }
  void Play(RewardedVideoPlacement placement, IDisposer& owner, IAdService::OnResult result) {
    switch (_ads.VideoState().Value()) {
      case RewardedVideoState::Ready:
        return _ads.PlayRewardedVideo(placement, owner, std::move(result));
      case RewardedVideoState::Refreshing:
        return;  // the button's wheel says that one is being loaded
      case RewardedVideoState::Failed:
        return _banners.ShowBanner(_terms.Get("NoAdsAvailable"));
      case RewardedVideoState::NoInternet:
        return _banners.ShowBanner(_terms.Get("CheckYourInternetConnection"));
    }
  }

 private:
  IAdService& _ads;
  TextBannerService& _banners;
  const LocalizationKeys& _terms;
};

}  // namespace varnholt
