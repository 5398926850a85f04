#include "game/rewards/loot/RandomLootModel.h"

#include <cmath>

namespace varnholt {

void RandomLootModel::Initialize() {
  for (const RandomLoot& loot : _config.Loots) {
    const std::int64_t period = std::llround(loot.MinRewardRespawnTime * 1000);
    _time.Every(_life, period, period, [this, &loot] { _addLoot.OnNext(loot); });
  }
}

double RandomLootModel::Collect(const RandomLoot& loot) {
  constexpr double kAtLeast = 10;
  const double perSecond = _production.Production().Value();
  const double gold = perSecond < kAtLeast ? kAtLeast : std::floor(perSecond * loot.Amount);
  _cash.Add(gold);
  _collected.OnNext(loot);
  return gold;
}

}  // namespace varnholt
