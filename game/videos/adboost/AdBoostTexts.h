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
  static Text Gain(std::int64_t seconds) { return "+" + Time(seconds, 1); }
};

}  // namespace varnholt
