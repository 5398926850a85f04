#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

struct ConsecutiveAdRewardItem {
  std::int32_t RequiredAds = 0;  // of this day
  double GemRewardAmount = 0;
  void Tell(Fields& f) {
    f("RequiredAds", RequiredAds);
    f("GemRewardAmount", GemRewardAmount);
  }
};

// What watching many videos in one day brings, step by step.
struct ConsecutiveAdConfig {
  static constexpr const char* kConfig = "ConsecutiveAdConfig";
  std::vector<ConsecutiveAdRewardItem> ConsecutiveAdRewardItems;
  void Tell(Fields& f) { f("ConsecutiveAdRewardItems", ConsecutiveAdRewardItems); }
};

}  // namespace varnholt
