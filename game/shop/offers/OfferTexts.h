#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What offers say with a value in it.
class OfferTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  static Text TimeLeft(std::int64_t seconds) { return Time(seconds, 2); }
  Text MakeItLonger(const char* hours) const { return Say("IdlePanelOfferDescription", Text(hours)); }
  Text WouldHaveBeen(double gold) const {
    return Say("PermanentDoubleBoostOfferDescription", Cash(gold), Forever());
  }
  Text RewardsWithoutVideos() const { return Say("NoAdsOfferDescription", Forever()); }

 private:
  Text Forever() const { return NonBreaking(Colorize(Get("Forever"), "#e7c754")); }
};

}  // namespace varnholt
