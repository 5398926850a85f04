#include "game/screen/tutorial/TutorialInstaller.h"

#include "base/container/Context.h"
#include "game/screen/tutorial/TutorialArrowController.h"
#include "game/screen/tutorial/TutorialFingerController.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

void InstallTutorial(Context& savegame) { savegame.Single<TutorialPersistence>(); }

void InstallTutorialViews(Context& game) {
  game.Single<TutorialArrowController::Factory>();
  game.Single<TutorialFingerController::Factory>();
}

}  // namespace varnholt
