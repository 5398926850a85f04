/*
 * Registers what the tutorial needs: its saved flags in the savegame context, and the pools and
 * factories for arrows and fingers in the game context.
 */
#include "game/tutorial/TutorialInstaller.h"

#include "base/container/Context.h"
#include "engine/views/ViewPool.h"
#include "game/island/IslandView.h"
#include "game/tutorial/TutorialArrowController.h"
#include "game/tutorial/TutorialFingerController.h"
#include "game/tutorial/TutorialPersistence.h"

namespace varnholt {

void InstallTutorial(Context& savegame) { savegame.Single<TutorialPersistence>(); }

void InstallTutorialViews(Context& game) {
  // The lambda's parameters name what the pool depends on, so an IslandView and a ViewLoader must
  // be obtainable from this context. The arrows are attached under the island's root.
  game.From([](const IslandView& island, const ViewLoader& loader) {
    return std::make_unique<ViewPool<TutorialArrowView>>(island.Root(), "", 0, loader);
  });
  game.From([](const IslandView& island, const ViewLoader& loader) {
    return std::make_unique<ViewPool<TutorialFingerView>>(island.Root(), "", 0, loader);
  });
  game.Single<TutorialArrowController::Factory>();
  game.Single<TutorialFingerController::Factory>();
}

}  // namespace varnholt
