#pragma once
#include "game/hud/IBottomHudWays.h"
#include "game/videos/adboost/AdBoostBuildingView.h"
#include "game/videos/adboost/AdBoostButtonControllerService.h"
#include "game/videos/adboost/AdBoostTexts.h"

namespace varnholt {

// Leads to the boost: from the island, and from the bottom bar.
class AdBoostBuildingController final : public IInitializable {
 public:
  struct Surroundings {
    const AdTimedBoostModel& AdBoost;
    const AdBoostTutorial& AdBoostGuide;
    AdBoostButtonControllerService& AdBoostButtons;
    const IAdService& Ads;
    IBottomHudWays& Ways;
    TextBannerService& Banners;
    const AdBoostTexts& Texts;
  };
  AdBoostBuildingController(IDisposer& life, AdBoostBuildingView& view, const Surroundings& around)
      : _life(life), _view(view), _around(around) {}
  void Initialize() override;

 private:
  std::string Status() const;  // in the bottom bar
  IDisposer& _life;
  AdBoostBuildingView& _view;
  const Surroundings& _around;
};

}  // namespace varnholt
