/*
 * Registers the island's view and its animation as single objects, then one view pool each for
 * cash gains, tutorial arrows and tutorial fingers, all created under the island's root.
 */
#include "game/island/IslandInstaller.h"

#include "base/container/Context.h"
#include "engine/views/ViewPool.h"
#include "game/economy/CashGainView.h"
#include "game/island/IslandLife.h"
#include "game/screen/tutorial/TutorialArrowView.h"
#include "game/screen/tutorial/TutorialFingerView.h"

namespace varnholt {
namespace {

// The comma fold repeats the registration for each type in the pack, from left to right.
template <class... View>
void ShowOnIsland(Context& game) {
  (game.From([](const IslandView& island, const ViewLoader& loader) {
    return std::make_unique<ViewPool<View>>(island.Root(), "", 0, loader);
  }),
   ...);
}

}  // namespace

void InstallIsland(Context& game) {
  game.Single<IslandView>();
  game.Single<IslandLife>();
  ShowOnIsland<CashGainView, TutorialArrowView, TutorialFingerView>(game);
}

}  // namespace varnholt
