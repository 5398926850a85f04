#pragma once
#include "game/battle/adventure/AdventureBattleCombatantsPool.h"
#include "game/battle/adventure/AdventureCollectiblesPool.h"

namespace varnholt {

// What all finds together do for the player's ships.
class AdventureBonusCollectibleEffectModel {
 public:
  AdventureBonusCollectibleEffectModel(const AdventureCollectiblesPool& collectibles,
                                       AdventureBattleCombatantsPool& adventureFleet,
                                       AdventureBattlePersistence& adventure)
      : _collectibles(collectibles), _adventureFleet(adventureFleet), _adventure(adventure) {}

  double GetStatModifier(AdventureCollectibleStatType stat) const {  // 1 changes nothing
    double modifier = 1;
    for (const AdventureCollectibleSavegame& collectible : _collectibles.Collectibles())
      if (Influences(collectible.CollectibleType, stat)) modifier += _collectibles.Modifier(collectible);
    return modifier;
  }
  // Once the player has chosen: mends what is to be mended after each battle, and what the new one mends.
  void ApplyAfterBattleEffects();

 private:
  const AdventureCollectiblesPool& _collectibles;
  AdventureBattleCombatantsPool& _adventureFleet;
  AdventureBattlePersistence& _adventure;
};

}  // namespace varnholt
