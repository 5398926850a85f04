#pragma once
#include "game/screen/texts/LocalizationKeys.h"
#include "game/videos/adboost/AdTimedBoostModel.h"

namespace varnholt {

// What the boost for a video says.
class AdBoostTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  static Text Duration(std::int64_t seconds) { return Time(seconds, 2); }
  Text TimeLeft(std::int64_t seconds) const { return Say("TimeLeft") + " " + Duration(seconds); }
  // Nobody who has bought "No more videos" is asked to watch one.
  Text Description(bool noAds) const {
    return Get(noAds ? "AdBoostWithoutVideos" : "AdBoostPanelDescription");
  }
  Text AdButtonWithPlay(bool noAds) const { return noAds ? Get("AdBoostHudName") : Video("AdBoostHudName"); }
};

}  // namespace varnholt
