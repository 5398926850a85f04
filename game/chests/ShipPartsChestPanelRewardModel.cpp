/*
 * Queues the loot of opened chests and passes it on one by one, while no open panel holds rewards
 * back. New loot tries at once; the closing of such a panel tries again 200 milliseconds later.
 */
#include "game/chests/ShipPartsChestPanelRewardModel.h"

#include <algorithm>

namespace varnholt {

void ShipPartsChestPanelRewardModel::Initialize() {
  _chests.ChestOpened().Subscribe(_life, [this](const ShipPartsChestLootDto& loot) {
    if (loot.RewardItems.empty()) return;
    _waiting.push(loot);
    TryToShow();
  });
  constexpr std::int64_t kPause = 200;  // milliseconds
  _panels.OpenPanelViews().ObserveRemove().Subscribe(_life, [this](const PanelView* closed) {
    if (closed->HoldsRewardsBack()) _scheduler.After(_life, kPause, [this] { TryToShow(); });
  });
}

void ShipPartsChestPanelRewardModel::TryToShow() {
  const auto& open = _panels.OpenPanelViews();
  const auto holdsBack = [](const PanelView* panel) { return panel->HoldsRewardsBack(); };
  if (_waiting.empty() || std::any_of(open.begin(), open.end(), holdsBack)) return;
  const ShipPartsChestLootDto next = std::move(_waiting.front());
  // Off the queue before anyone is told, so that a listener who causes another try can't get the
  // same loot twice.
  _waiting.pop();
  _showOverlay.OnNext(next);
}

}  // namespace varnholt
