#pragma once
#include <string>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// A kind of gold pile that turns up on the island.
struct RandomLoot {
  std::string LootSprite;
  double Amount = 0;                // worth so many seconds of the fleet's work
  double MinRewardRespawnTime = 0;  // seconds from one to the next
  void Tell(Fields& f) {
    f("LootSprite", LootSprite);
    f("Amount", Amount);
    f("MinRewardRespawnTime", MinRewardRespawnTime);
  }
};

// The gold that somebody forgot on the island.
struct RandomLootConfig {
  static constexpr const char* kConfig = "RandomLootConfig";
  std::vector<RandomLoot> Loots;
  void Tell(Fields& f) { f("Loots", Loots); }
};

}  // namespace varnholt
