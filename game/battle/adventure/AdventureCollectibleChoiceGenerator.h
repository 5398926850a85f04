#pragma once
#include "base/random/RandomGenerator.h"
#include "base/random/RandomRangeProviderService.h"
#include "game/battle/adventure/AdventureBattlePersistence.h"
#include "game/battle/adventure/AdventureBonusCollectibleData.h"
#include "game/battle/adventure/CollectibleDto.h"

namespace varnholt {

// Draws what the player may choose from after a won battle: never the same thing twice. The day's battle has
// the same to offer however often he asks, or he would start the game again until the best comes.
class AdventureCollectibleChoiceGenerator {
 public:
  AdventureCollectibleChoiceGenerator(const AdventureBattleData& adventureTable,
                                      const AdventureBonusCollectibleData& collectibleTable,
                                      const AdventureBattlePersistence& adventure)
      : _adventureTable(adventureTable), _collectibleTable(collectibleTable), _adventure(adventure) {}

  std::vector<CollectibleDto> GenerateChoices(std::int32_t level, std::int32_t amount) const {
    const std::int32_t tier = _adventureTable.GetBonusCollectibleTier(level);
    const std::int64_t day = _adventure.LastReset().Value().Ticks;
    RandomRangeProviderService luck(static_cast<std::uint32_t>(day + level));
    RandomGenerator<AdventureCollectibleType> draw(luck);
    for (const auto& [type, chance] : _collectibleTable.GetChanceTable(tier)) draw.AddOutcome(type, chance);
    std::vector<CollectibleDto> choices;
    for (; amount > 0; --amount) {
      const AdventureCollectibleType type = draw.GetRandom();
      draw.RemoveOutcome(type);
      choices.push_back({type, tier, _collectibleTable.GetCollectibleValue(type, tier)});
    }
    return choices;
  }

 private:
  const AdventureBattleData& _adventureTable;
  const AdventureBonusCollectibleData& _collectibleTable;
  const AdventureBattlePersistence& _adventure;
};

}  // namespace varnholt
