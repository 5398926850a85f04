#pragma once

namespace varnholt {

struct RewardItem;

// Whoever owes the player something lets it be given here.
class IRewardProcessor {
 public:
  virtual ~IRewardProcessor() = default;
  // Throws, and gives nothing, when no such thing can be given. Silently: without a celebration.
  virtual void ProcessReward(const RewardItem& item, bool silent) = 0;
};

}  // namespace varnholt
