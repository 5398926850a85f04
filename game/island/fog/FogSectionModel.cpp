/*
 * Works out from the freed sections and the gold what can be bought next and whether the arrow
 * shows, and carries out the purchase. Buying changes only the two stores; the properties follow
 * from them.
 */
#include "game/island/fog/FogSectionModel.h"

#include <algorithm>
#include <stdexcept>

#include "base/reactive/CombineLatest.h"

namespace varnholt {

FogSectionModel::FogSectionModel(IDisposer& life, IslandPersistence& freedIsland, CashPersistence& cash)
    : _freedIsland(freedIsland),
      _cash(cash),
      _next(ToProperty(MaxSectionUnlocked().Select([](std::int32_t unlocked) {
        // Once all are free, this stays at the last section.
        return std::min(unlocked + 1, IslandData::MaxSections);
      }),
                       life)),
      _canBuy(ToProperty(CombineLatest(MaxSectionUnlocked(), cash.Amount(),
                                       [this](std::int32_t unlocked, double gold) {
                                         // The limit is checked first, because GetUnlockCost
                                         // throws for a section that doesn't exist.
                                         return unlocked < IslandData::MaxSections &&
                                                gold >= GetUnlockCost(unlocked + 1);
                                       }),
                         life)),
      _showArrow(ToProperty(
          CombineLatest(_canBuy, MaxSectionUnlocked(),
                        [](bool canBuy, std::int32_t unlocked) { return canBuy && unlocked == 0; }),
          life)) {}

void FogSectionModel::BuyNextSection() {
  // Asked before any gold is taken: past the last section this throws and nothing has changed.
  const double cost = GetUnlockCost(MaxSectionUnlocked().Value() + 1);
  if (!_cash.CanBuy(cost)) throw std::logic_error("Not enough Gold");
  _cash.Deduct(cost);
  _freedIsland.UnlockNextSection();
}

}  // namespace varnholt
