#include "game/battle/battlegrounds/BattleGroundsInstaller.h"

#include "base/container/Context.h"
#include "engine/views/ViewPool.h"
#include "game/battle/battlegrounds/AdventureCollectiblesSelectionPanelController.h"
#include "game/battle/battlegrounds/BattleGroundsController.h"
#include "game/battle/battlegrounds/BattleLocation.h"
#include "game/battle/battlegrounds/BattleScreen.h"
#include "game/battle/battlegrounds/BattleShipDetailPanelController.h"
#include "game/battle/battlegrounds/PlayerShipSelectionItem.h"

namespace varnholt {

void InstallBattleGrounds(Context& game) {
  game.Single<BattleLocation>();
  game.From([](IDisposer& life, Stage& stage, const ViewLoader& loader) {
    return std::make_unique<BattleView>(loader, stage.AddWorld(life, "Battle").Root());
  });
  game.Single<BattleUiView>();
  game.From([](const BattleUiView& view, const ViewLoader& loader) {
    return std::make_unique<ViewPool<PlayerShipSelectionItem>>(view.Root(), "", 0, loader);
  });
  game.From([](const BattleUiView& view, const ViewLoader& loader) {
    return std::make_unique<ViewPool<AdventureCollectiblesOverviewItemView>>(view.Root(), "", 0, loader);
  });
  game.Makes<AdventureCollectiblesOverviewController>();
  game.Single<BattleGroundsController>();
  game.Single<BattleScreen>();
}

void InstallBattleGroundsPanels(Context& game) {
  game.Single<BattleShipDetailPanelTrigger>();
  game.Single<BattleShipDetailView>();
  game.Single<BattleShipDetailPanelController::Surroundings>();
  game.Single<BattleShipDetailPanelController>();

  game.Single<AdventureCollectibleLocalizationService>();
  game.Single<AdventureCollectiblesSelectionPanelView>();
  game.Single<AdventureCollectiblesSelectionPanelController>();
}

}  // namespace varnholt
