#include "game/battles/BattlesInstaller.h"

#include "base/container/Context.h"
#include "game/adventure/AdventureCollectibleChoiceGenerator.h"
#include "game/adventure/AdventureCollectiblesSelectionTrigger.h"
#include "game/adventure/AdventureDailyResetModel.h"
#include "game/adventure/AdventureFirstTimeOpeningTutorialModel.h"
#include "game/adventure/AdventureUnlockModel.h"
#include "game/battles/AfterBattleModel.h"
#include "game/battles/BattleAnalyticsModel.h"
#include "game/battles/BattleLevelSelectionModel.h"
#include "game/battles/BattleModeSelectionModel.h"
#include "game/battles/BattleShipStatsProvider.h"
#include "game/battles/BattleTutorialModel.h"
#include "game/battles/ShipBattlesLauncher.h"

namespace varnholt {

void InstallBattles(Context& savegame, Context& game) {
  savegame.Single<SagaBattlesPersistence>();
  savegame.Single<AdventureBattlePersistence>();

  game.Single<BattleGenerator>();
  game.Single<BattleModeSelectionModel>();
  game.Single<SagaBattleProvider>();
  game.Single<SagaBattleSelectionModel>();
  game.Single<BattleProviderSelectionModel>();
  game.Single<BattleLevelSelectionModel>();
  game.Single<BattleShipStatsProvider>();
  game.Single<BattleAnalyticsModel>();
  game.Single<AfterBattleModel>();
  game.Single<ShipBattlesLauncher>();

  game.Single<BattleUnlockModel>();
  game.Single<BattleTutorialModel>();

  game.Single<AdventureUnlockModel>();
  game.Single<AdventureBattleProvider>();
  game.Single<AdventureBattleCombatantsPool>();
  game.Single<AdventureCollectiblesPool>();
  game.Single<AdventureCollectibleChoiceGenerator>();
  game.Single<AdventureCollectiblesSelectionTrigger>();
  game.Single<AdventureBonusCollectibleEffectModel>();
  game.Single<AdventureDailyResetModel>();
  game.Single<AdventureFirstTimeOpeningTutorialModel>();
}

}  // namespace varnholt
