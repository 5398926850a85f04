#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

enum class RewardType : std::int32_t;

// What one day of the calendar gives.
struct DailyRewardsMapping {
  std::int32_t Day = 0;  // from 1
  varnholt::RewardType RewardType{};
  std::int32_t SubItem = 0;
  std::int32_t Amount = 0;
  void Tell(Fields& f) {
    f("Day", Day);
    f("RewardType", RewardType);
    f("SubItem", SubItem);
    f("Amount", Amount);
  }
};

// The calendar that pays for coming back; after its last day it begins anew.
struct DailyRewardsConfig {
  static constexpr const char* kConfig = "DailyRewardsConfig";
  std::vector<DailyRewardsMapping> DailyRewards;
  void Tell(Fields& f) { f("DailyRewards", DailyRewards); }

  std::int32_t MaxRewardDays() const { return static_cast<std::int32_t>(DailyRewards.size()); }
};

}  // namespace varnholt
