/*
 * Registers the treasure cards with the container. What is saved goes into the savegame context
 * and the running models into the game context, while views and controllers have a function of
 * their own, so the models can be installed without them.
 */
#include "game/treasures/TreasuresInstaller.h"

#include "base/container/Context.h"
#include "game/treasures/BoostCardsBuildingController.h"

namespace varnholt {

void InstallTreasures(Context& savegame, Context& game) {
  savegame.Single<BoostCardsPersistence>();
  game.Single<BoostCardModel::Surroundings>();
  game.Makes<BoostCardModel>();
  game.Single<BoostCardsPool>();
  game.Single<BoostCardsUnlockModel>();
}

void InstallTreasureViews(Context& game) {
  game.Single<BoostTexts>();
  game.Single<BoostCardController::Surroundings>();
  // Registered with Makes, not Single, because each controller belongs to one card and one view.
  game.Makes<BoostCardController>();
  game.Single<BoostCardsPanelView>();
  game.Single<BoostCardsPanelController::Surroundings>();
  game.Single<BoostCardsPanelController>();
  game.Single<BoostCardsBuildingView>();
  game.Single<BoostCardsBuildingController::Surroundings>();
  game.Single<BoostCardsBuildingController>();
}

}  // namespace varnholt
