#include "game/battle/adventure/AdventureBonusCollectibleData.h"

#include <algorithm>
#include <fmt/format.h>
#include <stdexcept>

#include "game/balance/ImportEntityProvider.h"

namespace varnholt {

AdventureBonusCollectibleData::AdventureBonusCollectibleData(const ImportEntityProvider& tables)
    : _rows(tables.GetEntity<AdventureBonusCollectiblesEntity>().Params) {
  for (const Row& row : _rows)
    if (std::ranges::count(_rows, row.Type, &Row::Type) > 1)
      throw std::invalid_argument(fmt::format("AdventureBonusCollectibles has type {} twice", row.Type));
}

double AdventureBonusCollectibleData::ValueAt(const Row& row, std::int32_t tier) {
  constexpr double Row::*kTiers[]{&Row::Tier1, &Row::Tier2, &Row::Tier3};
  if (tier < 1 || tier > 3) throw std::out_of_range(fmt::format("Collectibles have no tier {}", tier));
  return row.*kTiers[tier - 1];
}

std::vector<std::pair<AdventureCollectibleType, std::int32_t>> AdventureBonusCollectibleData::GetChanceTable(
    std::int32_t tier) const {
  std::vector<std::pair<AdventureCollectibleType, std::int32_t>> chances;
  for (const Row& row : _rows)
    if (ValueAt(row, tier) != 0)
      chances.emplace_back(static_cast<AdventureCollectibleType>(row.Type), row.Chance);
  return chances;
}

double AdventureBonusCollectibleData::GetCollectibleValue(AdventureCollectibleType type,
                                                          std::int32_t tier) const {
  const auto row = std::ranges::find(_rows, static_cast<std::int32_t>(type), &Row::Type);
  if (row == _rows.end())
    throw std::out_of_range(fmt::format("There is no collectible {}", static_cast<std::int32_t>(type)));
  return ValueAt(*row, tier);
}

}  // namespace varnholt
