#include "game/battle/adventure/AdventureBonusCollectibleEffectModel.h"

namespace varnholt {

void AdventureBonusCollectibleEffectModel::ApplyAfterBattleEffects() {
  const double fullHealth = GetStatModifier(AdventureCollectibleStatType::MaxHealth);
  _adventureFleet.HealAllShipsPercentageOnBaseValue(
      (GetStatModifier(AdventureCollectibleStatType::Heal) - 1) * fullHealth);
  const AdventureCollectibleSavegame& chosen = _collectibles.Collectibles().Items().back();
  if (chosen.CollectibleType == AdventureCollectibleType::HealInstant)
    _adventureFleet.HealAllShipsPercentageOnBaseValue(_collectibles.Modifier(chosen) * fullHealth);
  if (chosen.CollectibleType == AdventureCollectibleType::Resurrect) _adventureFleet.ResurrectRandom();
  _adventure.SetOwesFind(false);
}

}  // namespace varnholt
