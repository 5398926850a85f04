#pragma once
#include "base/container/Serves.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/rewards/gifts/IRewardProcessor.h"

namespace varnholt {

struct RewardSources;

// Gives the player whatever was earned, won or bought, and then lets it be celebrated.
class RewardProcessor final : public IRewardProcessor {
 public:
  using Interfaces = Serves<IRewardProcessor>;
  RewardProcessor(const RewardSources& sources, const IRewardOverlayTrigger& celebration)
      : _sources(sources), _celebration(celebration) {}

  void ProcessReward(const RewardItem& item, bool silent) override;

 private:
  const RewardSources& _sources;
  const IRewardOverlayTrigger& _celebration;
};

}  // namespace varnholt
