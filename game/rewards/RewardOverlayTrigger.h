#pragma once
#include "base/container/Serves.h"
#include "game/rewards/IRewardOverlayTrigger.h"

namespace varnholt {

class RewardOverlayTrigger final : public IRewardOverlayTrigger {
 public:
  using Interfaces = Serves<IRewardOverlayTrigger>;
  const ReplaySubject<RewardOverlayDto>& ShowOverlay() const override { return _showOverlay; }

 private:
  ReplaySubject<RewardOverlayDto> _showOverlay;
};

}  // namespace varnholt
