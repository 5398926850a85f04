#include "game/daily/treasures/TreasuresInstaller.h"

#include "base/container/Context.h"
#include "game/daily/treasures/BoostCardsBuildingController.h"

namespace varnholt {

void InstallTreasures(Context& savegame, Context& game) {
  savegame.Single<BoostCardsPersistence>();
  game.Makes<BoostCardModel>();
  game.Single<BoostCardsPool>();
  game.Single<BoostCardsUnlockModel>();
}

void InstallTreasureViews(Context& game) {
  game.Single<BoostTexts>();
  game.Makes<BoostCardController>();
  game.Single<BoostCardsPanelView>();
  game.Single<BoostCardsPanelController>();
  game.Single<BoostCardsBuildingView>();
  game.Single<BoostCardsBuildingController>();
}

}  // namespace varnholt
