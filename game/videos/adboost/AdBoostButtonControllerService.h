#pragma once
#include "game/screen/panels/PanelRequests.h"
#include "game/videos/adboost/AdBoostTutorial.h"
#include "game/videos/ads/VideoButtonController.h"

namespace varnholt {

// What a tap does wherever the boost is offered: on the island, in the bottom bar and in its panel.
class AdBoostButtonControllerService {
 public:
  struct Surroundings {
    AdTimedBoostModel& AdBoost;
    const AdBoostTutorial& AdBoostGuide;
    OpenPanelService& OpenPanels;
    IAdService& Ads;
    const VideoButtonController::Factory& MakeVideoButton;
    const IRewardOverlayTrigger& Celebration;
    const LocalizationKeys& Terms;
  };
  AdBoostButtonControllerService(IDisposer& life, const Surroundings& around)
      : _life(life), _around(around) {}

  void SetupVideoButton(const VideoButton& view) {
    _watch = _around.MakeVideoButton(RewardedVideoPlacement::AdBoost, view,
                                     IAdService::ToGrantOnFailAction([this] { OnAdWatched(); }));
  }
  // Who knows the panel and has no boost wants the video; the panel then shows what it brought.
  void OnButtonClicked() {
    if (ShouldPlayVideoDirectly())
      _around.Ads.PlayRewardedVideoAndGrantOnFail(RewardedVideoPlacement::AdBoost, _life,
                                                  [this] { OnAdWatched(); });
    _around.OpenPanels.OpenPanel<AdBoostPanelView>();
  }

 private:
  void OnAdWatched() {
    _around.AdBoost.AddBoostTime();
    _around.Celebration.ShowOverlay().OnNext({.RewardType = RewardOverlayType::AdBoost,
                                              .HeaderText = _around.Terms.Get("BoostSucceeded"),
                                              .DescriptionText = _around.Terms.Get("FleetBoosted"),
                                              .ShowConsecutiveAds = true});
  }
  bool ShouldPlayVideoDirectly() const {
    return _around.Ads.IsAdReady().Value() && !_around.Ads.NoAdsModeEnabled().Value() &&
           _around.AdBoostGuide.TutorialCompleted().Value() && _around.AdBoost.IsUnlocked().Value() &&
           !_around.AdBoost.IsActive();
  }

  IDisposer& _life;
  const Surroundings& _around;
  std::shared_ptr<VideoButtonController> _watch;
};

}  // namespace varnholt
