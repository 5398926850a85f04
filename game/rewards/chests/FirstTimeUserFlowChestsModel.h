#pragma once
#include <map>

#include "base/reactive/Scheduler.h"
#include "game/fleet/docks/DocksPoolPersistence.h"
#include "game/rewards/chests/ShipPartsChestModel.h"

namespace varnholt {

// The second and the third dock bring a chest with the ships for them.
class FirstTimeUserFlowChestsModel {
 public:
  FirstTimeUserFlowChestsModel(IDisposer& life, const DocksPoolPersistence& ownDocks,
                               ShipPartsChestModel& chests, Scheduler& time) {
    ownDocks.DocksPool().ObserveAdd().Subscribe(life, [this, &life, &chests, &time](const auto& bought) {
      const auto chest = _dockChestReward.find(static_cast<std::int32_t>(bought.at));
      if (chest == _dockChestReward.end()) return;
      // The parts are the player's at once, as the game may be closed any moment. The chest is shown a frame
      // later, after the dock's own celebration has begun.
      time.NextFrame(life, [&chests, loot = chests.Unpack(chest->second)] { chests.Tell(loot); });
    });
  }

  // Which chest comes with a dock, by the dock's index.
  const std::map<std::int32_t, std::int32_t>& DockChestReward() const { return _dockChestReward; }

 private:
  const std::map<std::int32_t, std::int32_t> _dockChestReward{{1, 3104}, {2, 3100}};
};

}  // namespace varnholt
