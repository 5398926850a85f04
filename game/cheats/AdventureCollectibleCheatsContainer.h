#pragma once
#include "game/battle/adventure/AdventureBattlePersistence.h"
#include "game/cheats/AbstractCheatContainer.h"

namespace varnholt {

template <>
inline constexpr EnumName<AdventureCollectibleType> enumNames<AdventureCollectibleType>[] = {
    {AdventureCollectibleType::HealInstant, "HealInstant"},
    {AdventureCollectibleType::HealAfterBattle, "HealAfterBattle"},
    {AdventureCollectibleType::Resurrect, "Resurrect"},
    {AdventureCollectibleType::DamageBoostAfterBattle, "DamageBoostAfterBattle"},
    {AdventureCollectibleType::ReloadBoostAfterBattle, "ReloadBoostAfterBattle"},
    {AdventureCollectibleType::MaxHealthBoostAfterBattle, "MaxHealthBoostAfterBattle"},
    {AdventureCollectibleType::DamageBoostOnce, "DamageBoostOnce"},
    {AdventureCollectibleType::ReloadBoostOnce, "ReloadBoostOnce"},
    {AdventureCollectibleType::MaxHealthBoostOnce, "MaxHealthBoostOnce"}};

// Gives the player any power-up of the adventure.
class AdventureCollectibleCheatsContainer final : public AbstractCheatContainer {
 public:
  AdventureCollectibleCheatsContainer(IDisposer& life, CheatConsole& console,
                                      AdventureBattlePersistence& adventure)
      : AbstractCheatContainer(life, console) {
    Category("AdventureCollectibles");
    Choice("SelectedAdventureCollectibleType", _type);
    Number("Grade", _grade, {.least = 1, .most = 3});
    Number("AcquiredAtBattle", _acquiredAtBattle, {.least = 0});
    Key("AddCollectible", [this, &adventure] { adventure.AddCollectible(_type, _grade, _acquiredAtBattle); });
  }

 private:
  AdventureCollectibleType _type = AdventureCollectibleType::HealInstant;
  std::int32_t _grade = 1, _acquiredAtBattle = 0;
};

}  // namespace varnholt
