#pragma once
#include "game/battle/adventure/AdventureBonusCollectibleData.h"
#include "game/battle/battlegrounds/AdventureCollectiblesConfig.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// Says what the adventure's finds do.
class AdventureCollectibleLocalizationService final : public LocalizationKeys {
 public:
  AdventureCollectibleLocalizationService(const Texts& words,
                                          const AdventureBonusCollectibleData& collectibleTable)
      : LocalizationKeys(words), _collectibleTable(collectibleTable) {}

  Text GetSelectionLoca(AdventureCollectibleType type, std::int32_t tier) const {
    return Say(AdventureCollectiblesConfig::GetLook(type).Term,
               MinifyPercent(_collectibleTable.GetCollectibleValue(type, tier)));
  }
  // What grows with each battle says how far it has come.
  Text GetOverviewLoca(AdventureCollectibleType type, std::int32_t tier, double currentValue) const {
    const Text text = GetSelectionLoca(type, tier);
    return GrowsWithBattles(type) ? text + " " + Say("CurrentPercent", MinifyPercent(currentValue)) : text;
  }

 private:
  static Text MinifyPercent(double value) { return Minify(value * 100); }
  const AdventureBonusCollectibleData& _collectibleTable;
};

}  // namespace varnholt
