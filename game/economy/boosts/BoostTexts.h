#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What boosts and treasures say.
class BoostTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  static Text Duration(std::int64_t seconds) { return ShortTime(seconds); }
  static Text TimeLeft(std::int64_t seconds) { return Time(seconds, 2); }
  Text BoostFactorFor(std::int64_t seconds, double factor) const {
    return Say("XForY", Colorize(TimesX(factor), ZQVColors::Orange), ShortTime(seconds));
  }
  Text BoostCardAcquiredFeedbackDescription(const Text& name) const {
    return Say("BoostCardAcquiredFeedbackDescription", name);
  }
};

}  // namespace varnholt
