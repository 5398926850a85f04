#pragma once
#include "base/random/RandomGenerator.h"
#include "game/fleet/captains/CaptainsGatchaData.h"
#include "game/fleet/captains/CaptainsPool.h"

namespace varnholt {

// Draws a captain. Each draw is as lucky as the one before.
class CaptainsGatchaChooser {
 public:
  using Chance = std::pair<std::int32_t, float>;  // a captain, in percent
  CaptainsGatchaChooser(const CaptainsGatchaData& drawTable, const CaptainsPool& captains,
                        IRandomRangeProvider& luck)
      : _drawTable(drawTable), _captains(captains), _luck(luck) {}

  std::int32_t ChooseReward(std::int32_t gatchaId) const {
    RandomGenerator<std::int32_t> draw(_luck);
    for (const auto& [captain, weight] : _drawTable.LootTable(gatchaId))
      if (CanBeDrawn(captain)) draw.AddOutcome(captain, weight);
    return draw.GetRandom();
  }
  // Of the next draw, for all captains: who can't be drawn yet has none.
  std::vector<Chance> GetLootTable(std::int32_t gatchaId) const {
    std::vector<Chance> chances;
    float total = 0;
    for (const auto& [captain, weight] : _drawTable.LootTable(gatchaId))
      total += chances.emplace_back(captain, CanBeDrawn(captain) ? static_cast<float>(weight) : 0).second;
    for (auto& [captain, chance] : chances) chance *= 100 / total;
    return chances;
  }

 private:
  bool CanBeDrawn(std::int32_t captain) const {
    const auto& later = CaptainsGatchaData::CaptainsThatNeedToBeUnlockedFirst;
    return std::ranges::find(later, captain) == later.end() ||
           _captains.GetCaptain(captain).Stars().Value() > 0;
  }

  const CaptainsGatchaData& _drawTable;
  const CaptainsPool& _captains;
  IRandomRangeProvider& _luck;
};

}  // namespace varnholt
