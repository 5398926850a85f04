/*
 * Gives what a visit brings by itself: one calendar gift a day and piles of gold that come back.
 * Begin must run before CollectPile, because it sizes _collected to the configured piles and
 * starts their waiting time. Both report to Missions what was collected.
 */
#include "tools/pace/sketches/Visits.h"

#include <cmath>

#include "game/balance/DailyRewardsConfig.h"
#include "game/balance/RandomLootConfig.h"
#include "game/economy/CashPersistence.h"
#include "game/fleet/FleetProductionModel.h"
#include "game/gifts/IRewardProcessor.h"
#include "game/shop/IShopUnlockModel.h"

namespace varnholt::pace::sketches {

Visits::Visits(World& world, Missions& missions) : _world(world), _missions(missions) {}

void Visits::Begin() {
  _collected.assign(_world.Get<RandomLootConfig>().Loots.size(), _world.Now());
  // Checked before _day is stored, so a shop that opens later the same day still brings that day's
  // gift.
  if (!_world.Get<IShopUnlockModel>().IsUnlocked().Value()) return;
  if (std::exchange(_day, _world.Today()) == _world.Today()) return;
  const auto& calendar = _world.Get<DailyRewardsConfig>().DailyRewards;
  // Counts gifts taken, not days, so a missed day skips none; after the last the calendar starts
  // over.
  const DailyRewardsMapping& gift = calendar[_gifts++ % calendar.size()];
  _world.Get<IRewardProcessor>().ProcessReward(
      {gift.RewardType, gift.SubItem, static_cast<double>(gift.Amount)}, true);
  _missions.Did(Missions::Goal::CollectXDailyRewards);
}

double Visits::CollectPile() {
  const auto& piles = _world.Get<RandomLootConfig>().Loots;
  for (std::size_t i = 0; i < piles.size(); ++i) {
    if (_world.Now() < _collected[i] + piles[i].MinRewardRespawnTime) continue;
    _collected[i] = _world.Now();
    _missions.Did(Missions::Goal::CollectGoldPiles);
    const double income = _world.Get<FleetProductionModel>().Production().Value();
    // At least 10 gold; an income of 12.5 and an amount of 15 make 187.
    _world.Get<CashPersistence>().Add(income < 10 ? 10 : std::floor(income * piles[i].Amount));
    return 1;
  }
  return 0;
}

}  // namespace varnholt::pace::sketches
