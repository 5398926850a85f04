#pragma once
#include <algorithm>

#include "game/battle/adventure/AdventureBattlePersistence.h"
#include "game/battle/adventure/AdventureBonusCollectibleData.h"
#include "game/battle/adventure/CollectibleDto.h"

namespace varnholt {

// What was found on this adventure, and what it is worth by now.
class AdventureCollectiblesPool {
 public:
  AdventureCollectiblesPool(AdventureBattlePersistence& adventure,
                            const AdventureBonusCollectibleData& collectibleTable)
      : _adventure(adventure), _collectibleTable(collectibleTable) {}

  const ReactiveCollection<AdventureCollectibleSavegame>& Collectibles() const {
    return _adventure.Collectibles();
  }
  double Modifier(const AdventureCollectibleSavegame& collectible) const {
    const double value =
        _collectibleTable.GetCollectibleValue(collectible.CollectibleType, collectible.Grade);
    if (!GrowsWithBattles(collectible.CollectibleType)) return value;
    return value * std::max(_adventure.LevelOfFinds() - collectible.AcquiredAtBattleLevel, 1);
  }
  void SelectCollectible(const CollectibleDto& collectible) {
    _adventure.AddCollectible(collectible.CollectibleType, collectible.Grade, _adventure.LevelOfFinds());
  }

 private:
  AdventureBattlePersistence& _adventure;
  const AdventureBonusCollectibleData& _collectibleTable;
};

}  // namespace varnholt
