#pragma once
#include "game/chests/ShipPartsChestModel.h"
#include "game/rewards/RewardQueue.h"

namespace varnholt {

// The opened chests that the player has yet to see.
class ShipPartsChestPanelRewardModel final : public RewardQueue<ShipPartsChestLootDto> {
 public:
  ShipPartsChestPanelRewardModel(IDisposer& life, const ShipPartsChestModel& chests,
                                 const PanelManagementService& panels, Scheduler& scheduler)
      : RewardQueue(life, chests.ChestOpened(), panels, scheduler) {}
};

}  // namespace varnholt
