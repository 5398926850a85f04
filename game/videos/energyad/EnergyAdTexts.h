#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What is said about energy for a video.
class EnergyAdTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  static Text Gain(std::int32_t energy) { return "+" + LogText(energy); }
  Text EnergyAdRewardPanelDescription(std::int32_t energy) const {
    return AddResize(Energy(energy), 10) + "<br>" + Say("EnergyAdRewardPanelDescription");
  }
};

}  // namespace varnholt
