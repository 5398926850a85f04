#include "game/battlegrounds/BattleScreen.h"

#include "base/container/Context.h"
#include "game/battlegrounds/BattleAbilityUiController.h"
#include "game/battlegrounds/BattleController.h"
#include "game/battlegrounds/BattleDecorationController.h"
#include "game/battlegrounds/BattleHudController.h"
#include "game/battlegrounds/BattleShipSelectionController.h"
#include "game/battlegrounds/BattleUiController.h"

namespace varnholt {

void BattleScreen::Install(Context& battle) {
  battle.Single<ShotOnItsWay>();
  battle.Single<CannonVoices>();
  battle.Makes<BattleShipController>();
  battle.Makes<PlayerBattleSlotController>();
  battle.Makes<EnemyBattleSlotController>();
  battle.Single<BattleShipSelectionController>();
  battle.Single<BattleController>();
  battle.Single<BattleUiController>();
  battle.Makes<BattleAbilityButtonController>();
  battle.Single<BattleAbilityUiController>();
  battle.Single<BattleHudController>();
  battle.Single<BattleDecorationController>();
}

}  // namespace varnholt
