#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What the player is told after an absence.
class IdleTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  Text OfflineTime(std::int64_t seconds) const { return Say("OfflineTime", Time(seconds, 2)); }
  Text IdleCashPanelMaxIdleTime(std::int64_t seconds) const {
    return Say("IdleCashPanelMaxIdleTime", Time(seconds, 1));
  }
  Text IdleCashPanelGoal(std::int32_t level) const { return Say("IdleCashPanelGoal", level); }
  Text IdleCashGainedDescription(double multiplier) const {
    return Say("IdleCashGainedDescription", multiplier);
  }
  Text CollectX2() const { return Video("CollectX2"); }
};

}  // namespace varnholt
