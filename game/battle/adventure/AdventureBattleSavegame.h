#pragma once
#include <cstdint>
#include <list>
#include <string>
#include <vector>

#include "base/json/SerializableTimestamp.h"
#include "base/records/Fields.h"
#include "game/battle/adventure/AdventureCollectibleSavegame.h"
#include "game/battle/adventure/AdventureCombatantSavegame.h"

namespace varnholt {

// The adventure of the day.
struct AdventureBattleSavegame {
  SerializableTimestamp LastReset;
  std::int32_t CurrentLevel = 0;
  std::int32_t CurrentEvolution = 0;
  std::list<AdventureCombatantSavegame> CombatantSavegames;
  std::vector<AdventureCollectibleSavegame> CollectibleSavegames;
  std::vector<std::string> BattleFormation;
  std::int32_t Attempts = 0;
  SerializableTimestamp AttemptDate;
  bool OwesFind = false;
  void Tell(Fields& f) {
    f("LastReset", LastReset);
    f("CurrentLevel", CurrentLevel);
    f("CurrentEvolution", CurrentEvolution);
    f("CombatantSavegames", CombatantSavegames);
    f("CollectibleSavegames", CollectibleSavegames);
    f("BattleFormation", BattleFormation);
    f("Attempts", Attempts);
    f("AttemptDate", AttemptDate);
    f("OwesFind", OwesFind);
  }
};

}  // namespace varnholt
