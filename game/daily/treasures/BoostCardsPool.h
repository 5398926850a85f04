#pragma once
#include <memory>
#include <vector>

#include "game/daily/treasures/BoostCardModel.h"

namespace varnholt {

// All treasures of the game, in the order in which the chamber shows them.
class BoostCardsPool {
 public:
  BoostCardsPool(const BoostCardsConfig& config, const BoostCardModel::Factory& make) {
    for (const BoostCardsMapping& card : config.BoostCardMappings) _cards.push_back(make(card));
  }
  const std::vector<std::shared_ptr<BoostCardModel>>& BoostCards() const { return _cards; }

 private:
  std::vector<std::shared_ptr<BoostCardModel>> _cards;
};

}  // namespace varnholt
