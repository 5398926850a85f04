#pragma once
#include "base/container/Factory.h"
#include "engine/views/ViewLoader.h"
#include "game/battle/battlegrounds/BattleAbilityButtonView.h"
#include "game/battle/combat/BattleAbilityModel.h"

namespace varnholt {

// The button of one captain: it can be pressed once, while the ship is afloat.
class BattleAbilityButtonController {
 public:
  using Factory =
      varnholt::Factory<BattleAbilityButtonController(BattleAbilityButtonView& view, CombatantModel& ship)>;
  BattleAbilityButtonController(BattleAbilityButtonView& view, CombatantModel& ship, IDisposer& life,
                                const ViewLoader& loader);
};

}  // namespace varnholt
