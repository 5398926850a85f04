/*
 * Fills the boost's panel and keeps it up to date. InitializeView sets the fixed marks and the
 * buttons once, then two subscriptions take over: one follows the remaining time, the other
 * whether videos have been bought off.
 */
#pragma once
#include "game/screen/panels/PanelController.h"
#include "game/screen/texts/UpdateOnCurrentLanguage.h"
#include "game/videos/adboost/AdBoostButtonControllerService.h"
#include "game/videos/adboost/AdBoostTexts.h"
#include "game/videos/consecutiveads/ConsecutiveAdController.h"

namespace varnholt {

class AdBoostPanelController final : public PanelController<AdBoostPanelView> {
 public:
  struct Surroundings {
    const AdTimedBoostModel& AdBoost;
    AdBoostButtonControllerService& AdBoostButtons;
    const IAdService& Ads;
    const ConsecutiveAdController::Factory& MakeConsecutiveAds;
    const AdBoostTexts& Texts;
  };
  AdBoostPanelController(IDisposer& life, const Lazy<AdBoostPanelView>& view, const PanelFramework& framework,
                         const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop), _around(around) {}

 private:
  void InitializeView() override {
    constexpr int kMarks = 4;
    // Multiplies before dividing, so whole numbers lose nothing: the marks stand at 1800, 3600,
    // 5400 and 7200 seconds.
    for (int mark = 1; mark <= kMarks; ++mark)
      View().SetMark(mark, AdBoostTexts::Duration(AdTimedBoostModel::TotalBoostTimePossible * mark / kMarks));
    _gifts = _around.MakeConsecutiveAds(ConsecutiveAdView(View().ConsecutiveAds()));
    // The service keeps the button's controller, in a single slot, so setting up another button
    // there replaces this one.
    _around.AdBoostButtons.SetupVideoButton(View().WatchButton());
    // The texts go along with the value because the time left is shown inside a translated
    // sentence.
    UpdateOnCurrentLanguage(_around.AdBoost.RemainingActiveTime(), _around.Texts)
        .Subscribe(_life, [this](std::int64_t seconds) { SetRemainingTimeLeft(seconds); });
    UpdateOnCurrentLanguage(_around.Ads.NoAdsModeEnabled(), _around.Texts)
        .Subscribe(_life, [this](bool noAds) {
          View().SetDescription(_around.Texts.Description(noAds));
          View().WatchButton().SetLabel(_around.Texts.Get("Boost"));
        });
  }
  // With 6000 seconds left, a video adds only 1200 of its 1800, so progress is 0.83 and potential
  // 1. With 7150 left the gain would be 50 seconds, less than the minute that IsFullWith asks for,
  // and the panel counts as full.
  void SetRemainingTimeLeft(std::int64_t seconds) {
    constexpr float kAll = AdTimedBoostModel::TotalBoostTimePossible;
    View().SetProgress(static_cast<float>(seconds) / kAll);
    View().SetPotential(static_cast<float>(seconds + AdTimedBoostModel::GainAfter(seconds)) / kAll);
    View().SetIsFull(AdTimedBoostModel::IsFullWith(seconds));
    View().SetRemainingTime(_around.Texts.TimeLeft(seconds));
  }

  const Surroundings& _around;
  // Held here so that the controller lives on after InitializeView returns.
  std::shared_ptr<ConsecutiveAdController> _gifts;
};

}  // namespace varnholt
