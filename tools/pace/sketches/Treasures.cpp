/*
 * Buys and uses treasures, which boost the fleet for a while and then rest. Play does at most one
 * thing per call and returns its seconds: first the building, then whatever SpendGems finds, then
 * treasures for gold or the use of one that is ready. _ready serves as the list of owned treasures
 * and as their clock. Missions are asked what they want before gems go to anything but a treasure.
 */
#include "tools/pace/sketches/Treasures.h"

#include <fmt/format.h>

#include "game/balance/BoostsBundlesConfig.h"
#include "game/balance/ShipPartsGatchaData.h"
#include "game/boosts/BoostPersistence.h"
#include "game/docks/DocksPoolPersistence.h"
#include "game/economy/SuperCashPersistence.h"
#include "game/gifts/ConsumablePool.h"

namespace varnholt::pace::sketches {

Treasures::Treasures(World& world, Diary& diary, Missions& missions)
    : _world(world), _diary(diary), _missions(missions), _config(world.Get<BoostCardsConfig>()) {}

double Treasures::Play(double income) {
  if (_world.Get<DocksPoolPersistence>().DocksCount().Value() < _config.DockUnlockCount) return 0;
  auto& cash = _world.Get<CashPersistence>();
  // Affordable and worth at most 300 seconds of income: at 50 a second nothing above 15000 is
  // bought.
  const auto isCheap = [&](double price) { return cash.CanBuy(price) && income * 300 >= price; };
  if (!_isBuilt) {
    if (!isCheap(_config.BuildingCost)) return 0;
    cash.Deduct(_config.BuildingCost);
    _isBuilt = true;
    return 3;
  }
  if (const double seconds = SpendGems()) return seconds;
  for (const BoostCardsMapping& treasure : _config.BoostCardMappings) {
    const auto own = _ready.find(treasure.Id);
    if (own == _ready.end()) {
      if (treasure.BoostCardUnlockType != BoostCardsUnlockType::Cash || !isCheap(treasure.Cost)) continue;
      cash.Deduct(treasure.Cost);
      return Own(treasure);
    }
    if (_world.Now() < own->second) continue;
    // The rest begins after the boost ends, so both durations are added.
    own->second = _world.Now() + static_cast<double>(treasure.BoostDuration + treasure.CooldownDuration);
    _world.Get<BoostPersistence>().AddBoostTime(treasure.BoostDuration, treasure.BoostMultiplier);
    return 2;
  }
  return 0;
}

// Ready from this moment, so a later call to Play can use it right away.
double Treasures::Own(const BoostCardsMapping& treasure) {
  _ready[treasure.Id] = _world.Now();
  _diary.New(Diary::Feature, fmt::format("treasure {}", treasure.Id));
  return 3;
}

// Saves for the next treasure, and buys beside it only what a mission asks for.
double Treasures::SpendGems() {
  auto& gems = _world.Get<SuperCashPersistence>();
  const auto pay = [&gems](double price) {
    if (!gems.CanBuy(price)) return false;
    gems.Deduct(price);
    return true;
  };
  // The cheapest treasure for gems that isn't owned yet; at equal cost the first in the table
  // stays.
  const BoostCardsMapping* wish = nullptr;
  for (const BoostCardsMapping& treasure : _config.BoostCardMappings)
    if (treasure.BoostCardUnlockType == BoostCardsUnlockType::SuperCash && !_ready.contains(treasure.Id) &&
        (!wish || treasure.Cost < wish->Cost))
      wish = &treasure;
  if (wish && pay(wish->Cost)) return Own(*wish);

  const auto& hour = _world.Get<InstantCashBundlesConfig>().Packages.front();
  // The mission is asked first, because pay deducts at once. Spent gems need no Did, as Missions
  // counts them from the statistics; bought boosts have no such counter and are reported below.
  if (_missions.Want(Missions::Goal::GemsSpent) && pay(hour.SuperCashCost)) {
    _world.Get<ConsumablePool>().GetInstantCashConsumable(hour.ConsumableId).Activate(1);
    return 5;
  }
  const auto& boost = _world.Get<BoostsBundlesConfig>().BoostsPackages.front();
  if (_missions.Want(Missions::Goal::BuyBoosts) && pay(boost.SuperCashCost)) {
    _world.Get<BoostPersistence>().AddBoostTime(boost.Seconds, boost.Multiplier);
    _missions.Did(Missions::Goal::BuyBoosts);
    return 5;
  }
  constexpr std::int32_t kChest = 3001;
  // Chests are bought only when no treasure for gems is left to save for.
  if (!wish && pay(_world.Get<ShipPartsGatchaData>().SuperCashCost(kChest))) {
    _world.Get<ShipPartsChestModel>().GiveChest(kChest);
    return 3;
  }
  return 0;
}

}  // namespace varnholt::pace::sketches
