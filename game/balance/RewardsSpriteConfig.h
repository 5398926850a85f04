/*
 * Finds the picture of a reward by its type alone, in a list of pairs that Tell hands to Fields by
 * name. GetRewardSprite goes through RowOf, so a type without a row throws std::out_of_range, and
 * of two rows for a type the first counts.
 */
#pragma once
#include <string>

#include "base/records/Fields.h"
#include "game/balance/RowOf.h"

namespace varnholt {

enum class RewardType : std::int32_t;

struct RewardsSpriteMapping {
  RewardType Type{};
  std::string Sprite;
  void Tell(Fields& f) {
    f("Type", Type);
    f("Sprite", Sprite);
  }
};

// The pictures of rewards that look the same whatever they hold.
struct RewardsSpriteConfig {
  static constexpr const char* kConfig = "RewardsSpriteConfig";
  std::vector<RewardsSpriteMapping> ConsumablesSprite;
  void Tell(Fields& f) { f("ConsumablesSprite", ConsumablesSprite); }

  // The reference points into ConsumablesSprite and holds only as long as that list is left
  // unchanged.
  const std::string& GetRewardSprite(RewardType type) const {
    return RowOf(ConsumablesSprite, &RewardsSpriteMapping::Type, type, kConfig).Sprite;
  }
};

}  // namespace varnholt
