#include "game/screen/tutorial/TutorialInstaller.h"

#include "base/container/Context.h"
#include "engine/views/ViewPool.h"
#include "game/island/IslandView.h"
#include "game/screen/tutorial/TutorialArrowController.h"
#include "game/screen/tutorial/TutorialFingerController.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

void InstallTutorial(Context& savegame) { savegame.Single<TutorialPersistence>(); }

void InstallTutorialViews(Context& game) {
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
