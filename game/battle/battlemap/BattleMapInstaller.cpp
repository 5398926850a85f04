#include "game/battle/battlemap/BattleMapInstaller.h"

#include "base/container/Context.h"
#include "engine/views/ViewPool.h"
#include "game/battle/battlemap/AdventureInfoPanelController.h"
#include "game/battle/battlemap/AfterBattlePanelController.h"
#include "game/battle/battlemap/BattleBuildingController.h"
#include "game/battle/battlemap/FreeCaptainBubbleController.h"
#include "game/battle/battlemap/PreBattlePanelController.h"

namespace varnholt {

void InstallBattleMap(Context& game) {
  game.Single<BattleTexts>();
  game.Single<BattleBuildingView>();
  game.Single<BattleBuildingController>();

  game.Single<PreBattleModel>();
  game.Single<PreBattlePanelTrigger>();
  game.Single<PreBattlePanelView>();
  game.From([](const PreBattlePanelView& map, const ViewLoader& loader) {
    return std::make_unique<ViewPool<BattleRewardItemView>>(map.Root(), "", 0, loader);
  });
  game.Makes<BattleRewardsViewController>();
  game.Makes<BattleEnemyCardsViewController>();
  game.Makes<BattleShipLevelBlockModel>();
  game.Makes<BattleShipLevelBlockController>();
  game.Makes<PreBattleNextBattleController>();
  game.Makes<SagaPreBattleController>();
  game.Makes<AdventurePreBattleController>();
  game.Single<PreBattlePanelController>();

  game.Single<AdventureInfoPanelView>();
  game.Single<AdventureInfoPanelController>();

  game.Single<AfterBattlePanelView>();
  game.Single<AfterBattlePanelController>();
  game.Single<FreeCaptainBubbleController>();
}

}  // namespace varnholt
