#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

enum class RewardType : std::int32_t;

// One thing that a player is given: see RewardType for what the numbers mean.
struct RewardItem {
  varnholt::RewardType RewardType{};
  std::int32_t SubType = 0;
  double Amount = 0;
  void Tell(Fields& f) {
    f("RewardType", RewardType);
    f("SubType", SubType);
    f("Amount", Amount);
  }
  friend bool operator==(const RewardItem&, const RewardItem&) = default;
};

}  // namespace varnholt
