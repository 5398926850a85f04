#include "tools/pace/Visits.h"

#include "game/daily/calendar/DailyRewardsModel.h"
#include "game/rewards/loot/RandomLootModel.h"

namespace varnholt::pace {

Visits::Visits(World& world) : _world(world) {
  constexpr std::size_t kPlaces = 5;  // that the island has for piles
  world.Get<RandomLootModel>().AddLoot().Subscribe(world.Life(), [this](const RandomLoot& pile) {
    if (_piles.size() < kPlaces) _piles.push_back(pile);
  });
}

double Visits::Collect() {
  if (auto& calendar = _world.Get<DailyRewardsModel>(); calendar.CanCollect().Value()) {
    calendar.Collect();
    return 5;
  }
  if (_piles.empty()) return 0;
  _world.Get<RandomLootModel>().Collect(_piles.front());
  _piles.pop_front();
  return 1;
}

}  // namespace varnholt::pace
