#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/economy/boosts/BoostPersistence.h"

namespace varnholt {

class BoostCheatsContainer final : public AbstractCheatContainer {
 public:
  BoostCheatsContainer(IDisposer& life, CheatConsole& console, BoostPersistence& timedBoosts)
      : AbstractCheatContainer(life, console) {
    Category("Boost");
    Key("Add2x30secondsBoost", [&timedBoosts] { timedBoosts.AddBoostTime(30, 2); });
    Key("Add7x1minBoost", [&timedBoosts] { timedBoosts.AddBoostTime(60, 7); });
    Key("Add50x2minBoost", [&timedBoosts] { timedBoosts.AddBoostTime(120, 50); });
    Key("Add1000x10secondsBoost", [&timedBoosts] { timedBoosts.AddBoostTime(10, 1000); });
  }
};

}  // namespace varnholt
