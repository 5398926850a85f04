#pragma once
#include <vector>

#include "base/container/IInitializable.h"
#include "base/random/IRandomRangeProvider.h"
#include "engine/tween/Tweens.h"
#include "game/economy/CashGainView.h"
#include "game/island/IslandView.h"
#include "game/rewards/loot/RandomLootModel.h"
#include "game/rewards/loot/RandomLootView.h"

namespace varnholt {

// Lays piles of gold where the island has room for them, and lets their worth rise from where they lay.
class RandomLootController final : public IInitializable {
 public:
  struct Surroundings {
    RandomLootModel& Loot;
    const IslandView& Island;
    IViewPool<RandomLootView>& Piles;
    IViewPool<CashGainView>& Gains;
    IRandomRangeProvider& Luck;
    Tweens& Tweening;
  };
  RandomLootController(IDisposer& life, const Surroundings& around)
      : _life(life), _around(around), _free(around.Island.LootSpawnLocations()) {}
  void Initialize() override;

 private:
  void Place(const RandomLoot& loot);
  void Collect(const RandomLoot& loot, Node& place);

  IDisposer& _life;
  const Surroundings& _around;
  std::vector<Node*> _free;
};

}  // namespace varnholt
