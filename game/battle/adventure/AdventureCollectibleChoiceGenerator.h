#pragma once
#include "base/random/RandomGenerator.h"
#include "game/battle/adventure/AdventureBattleData.h"
#include "game/battle/adventure/AdventureBonusCollectibleData.h"
#include "game/battle/adventure/CollectibleDto.h"

namespace varnholt {

// Draws what the player may choose from after a won battle: never the same thing twice.
class AdventureCollectibleChoiceGenerator {
 public:
  AdventureCollectibleChoiceGenerator(const AdventureBattleData& battles,
                                      const AdventureBonusCollectibleData& collectibles,
                                      IRandomRangeProvider& luck)
      : _battles(battles), _collectibles(collectibles), _luck(luck) {}

  std::vector<CollectibleDto> GenerateChoices(std::int32_t level, std::int32_t amount) const {
    const std::int32_t tier = _battles.GetBonusCollectibleTier(level);
    RandomGenerator<AdventureCollectibleType> draw(_luck);
    for (const auto& [type, chance] : _collectibles.GetChanceTable(tier)) draw.AddOutcome(type, chance);
    std::vector<CollectibleDto> choices;
    for (; amount > 0; --amount) {
      const AdventureCollectibleType type = draw.GetRandom();
      draw.RemoveOutcome(type);
      choices.push_back({type, tier, _collectibles.GetCollectibleValue(type, tier)});
    }
    return choices;
  }

 private:
  const AdventureBattleData& _battles;
  const AdventureBonusCollectibleData& _collectibles;
  IRandomRangeProvider& _luck;
};

}  // namespace varnholt
