#include "game/rewards/RewardOverlayModel.h"

#include <algorithm>

namespace varnholt {

void RewardOverlayModel::Initialize() {
  _trigger.ShowOverlay().Subscribe(_life, [this](const RewardOverlayDto& reward) {
    _overlaysQueue.push(reward);
    TryToDisplayReward();
  });
  constexpr std::int64_t kPause = 200;  // the closed panel needs half of it to leave
  _panels.OpenPanelViews().ObserveRemove().Subscribe(_life, [this](const PanelView* closed) {
    if (closed->HoldsRewardsBack()) _scheduler.After(_life, kPause, [this] { TryToDisplayReward(); });
  });
}

void RewardOverlayModel::TryToDisplayReward() {
  const auto& open = _panels.OpenPanelViews();
  const auto holdsBack = [](const PanelView* panel) { return panel->HoldsRewardsBack(); };
  // Whoever shows one opens a panel, and that holds the next one back.
  while (!_overlaysQueue.empty() && std::none_of(open.begin(), open.end(), holdsBack)) {
    const RewardOverlayDto next = std::move(_overlaysQueue.front());
    _overlaysQueue.pop();
    _showOverlay.OnNext(next);
  }
}

}  // namespace varnholt
