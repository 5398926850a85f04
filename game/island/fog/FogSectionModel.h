#pragma once
#include "game/balance/IslandData.h"
#include "game/economy/CashPersistence.h"
#include "game/island/fog/IslandPersistence.h"

namespace varnholt {

// Sells the view over the island: gold lifts its fog, one section after the other. No island lies in fog yet.
class FogSectionModel {
 public:
  FogSectionModel(IDisposer& life, IslandPersistence& freedIsland, CashPersistence& cash);

  const IReadOnlyReactiveProperty<std::int32_t>& MaxSectionUnlocked() const {
    return _freedIsland.MaxSectionUnlocked();
  }
  bool IsSectionUnlocked(std::int32_t section) const { return MaxSectionUnlocked().Value() >= section; }
  const IReadOnlyReactiveProperty<std::int32_t>& NextSectionToUnlock() const { return _next; }
  double GetUnlockCost(std::int32_t section) const {  // throws when there is no such section
    return IslandData::GetCostForUnlockingSection(section);
  }
  const IReadOnlyReactiveProperty<bool>& CanBuyNextSection() const { return _canBuy; }
  const IReadOnlyReactiveProperty<bool>& ShouldShowTutorialArrow() const { return _showArrow; }
  void BuyNextSection();  // throws, and takes nothing, when there is not enough gold

 private:
  IslandPersistence& _freedIsland;
  CashPersistence& _cash;
  const IReadOnlyReactiveProperty<std::int32_t> _next;
  const IReadOnlyReactiveProperty<bool> _canBuy, _showArrow;
};

}  // namespace varnholt
