#include "game/rewards/loot/LootInstaller.h"

#include "base/container/Context.h"
#include "engine/views/ViewPool.h"
#include "game/rewards/loot/RandomLootController.h"

namespace varnholt {

void InstallLoot(Context& game) { game.Single<RandomLootModel>(); }

void InstallLootViews(Context& game) {
  game.From([](const IslandView& island, const ViewLoader& loader) {
    return std::make_unique<ViewPool<RandomLootView>>(island.Root(), "", 0, loader);
  });
  game.Single<RandomLootController>();
}

}  // namespace varnholt
