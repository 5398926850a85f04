#pragma once
#include <algorithm>
#include <utility>
#include <vector>

#include "game/balance/AdventureBonusCollectiblesEntity.h"
#include "game/battle/adventure/AdventureCollectibleType.h"

namespace varnholt {

class ImportEntityProvider;

// What finds are worth, as shares of what they improve. The later tiers are better.
class AdventureBonusCollectibleData {
 public:
  explicit AdventureBonusCollectibleData(const ImportEntityProvider& tables);

  // What can be found, and how likely each is.
  std::vector<std::pair<AdventureCollectibleType, std::int32_t>> GetChanceTable(std::int32_t tier) const;
  bool HasCollectible(AdventureCollectibleType type, std::int32_t tier) const {
    return tier >= 1 && tier <= 3 && std::ranges::count(_rows, static_cast<std::int32_t>(type), &Row::Type);
  }
  double GetCollectibleValue(AdventureCollectibleType type, std::int32_t tier) const;

 private:
  using Row = AdventureBonusCollectiblesEntity::Param;
  static double ValueAt(const Row& row, std::int32_t tier);
  std::vector<Row> _rows;
};

}  // namespace varnholt
