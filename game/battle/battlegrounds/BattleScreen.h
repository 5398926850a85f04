#pragma once
#include "base/container/Serves.h"
#include "game/battle/IBattleScreen.h"

namespace varnholt {

// What the player sees of a battle.
class BattleScreen final : public IBattleScreen {
 public:
  using Interfaces = Serves<IBattleScreen>;
  void Install(Context& battle) override;
};

}  // namespace varnholt
