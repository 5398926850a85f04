#pragma once
#include "game/rewards/RewardType.h"

namespace varnholt {

// So much of one thing. The sub type tells which chest, boost, captain or ship; 0 where there is only one
// kind.
struct RewardItem {
  varnholt::RewardType RewardType = RewardType::SoftCurrency;
  std::int32_t SubType = 0;
  double Amount = 0;
  bool operator==(const RewardItem&) const = default;
};

}  // namespace varnholt
