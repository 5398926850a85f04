#include "game/battle/battlegrounds/BattleScreen.h"

#include "base/container/Context.h"
#include "game/battle/battlegrounds/BattleAbilityUiController.h"
#include "game/battle/battlegrounds/BattleController.h"
#include "game/battle/battlegrounds/BattleDecorationController.h"
#include "game/battle/battlegrounds/BattleHudController.h"
#include "game/battle/battlegrounds/BattleShipSelectionController.h"
#include "game/battle/battlegrounds/BattleUiController.h"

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
