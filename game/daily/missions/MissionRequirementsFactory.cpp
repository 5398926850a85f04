#include "game/daily/missions/MissionRequirementsFactory.h"

#include <algorithm>
#include <fmt/format.h>
#include <stdexcept>

namespace varnholt {
namespace {

using enum MissionRequirementType;

// What is simply so: how far the player is shows at once.
template <class T>
void Follow(MissionRequirementPersistence& requirement, IDisposer& life, const Observable<T>& progress) {
  progress.Subscribe(life,
                     [&requirement](const T& value) { requirement.SetProgress(static_cast<double>(value)); });
}

void Count(MissionRequirementPersistence& requirement, double more) {
  requirement.SetProgress(requirement.Progress().Value() + more);
}

// What is gained from now on. What came while nobody watched doesn't count.
template <class T>
void CountGains(MissionRequirementPersistence& requirement, IDisposer& life,
                const IReadOnlyReactiveProperty<T>& value) {
  value.Pairwise().Subscribe(life, [&requirement](const std::pair<T, T>& change) {
    Count(requirement, static_cast<double>(change.second - change.first));
  });
}

// The same with what came while the game was closed, such as the ships that the player had sent out before.
void CountGainsAndAbsence(MissionRequirementPersistence& requirement, IDisposer& life,
                          const IReadOnlyReactiveProperty<double>& value) {
  value.Subscribe(life, [&requirement](double now) {
    const auto counted = static_cast<std::int64_t>(now);
    Count(requirement, static_cast<double>(counted - requirement.CustomObj().value_or(counted)));
    requirement.SetCustomObject(counted);
  });
}

template <class T>
void CountEach(MissionRequirementPersistence& requirement, IDisposer& life, const Observable<T>& events) {
  events.Subscribe(life, [&requirement] { Count(requirement, 1); });
}

// Some goals are a question of yes or no, whatever their table says.
bool IsOneStep(MissionRequirementType type) {
  switch (type) {
    case AutoUnlock:
    case UnlockShipX:
    case BattlesBuildingBuilt:
    case ShipyardBuildingBuilt:
    case CompleteBattleTutorial:
    case SellShip:
    case BuyShip:
      return true;
    default:
      return false;
  }
}

}  // namespace

MissionRequirementModel MissionRequirementsFactory::Create(MissionRequirementPersistence& requirement,
                                                           const MissionRequirementDto& dto,
                                                           IDisposer& life) const {
  Watch(requirement, dto, life);
  const double required = IsOneStep(dto.RequirementType) ? 1 : dto.RequiredValue;
  const double target = dto.RequirementType == BattleLevelWon ? 1 : required;
  return {dto.Id,
          ToProperty(requirement.Progress().Select([target](double progress) { return progress >= target; }),
                     life),
          requirement.Progress(), required};
}

void MissionRequirementsFactory::Watch(MissionRequirementPersistence& requirement,
                                       const MissionRequirementDto& dto, IDisposer& life) const {
  const StatisticsPersistence& done = _around.Statistics;
  const double required = dto.RequiredValue;
  const auto follow = [&](const auto& progress) { Follow(requirement, life, progress); };
  const auto atMost = [&](const Observable<double>& value) {
    follow(value.Select([required](double amount) { return std::min(amount, required); }));
  };
  const auto gains = [&](const auto& value) { CountGains(requirement, life, value); };
  const auto each = [&](const auto& events) { CountEach(requirement, life, events); };

  switch (dto.RequirementType) {
    // What is, or has been since the first day
    case AutoUnlock:
      return requirement.SetProgress(1);
    case HaveCash:
      return atMost(_around.Cash.Amount());
    case GoldEarnedLifetime:
      return atMost(done.GoldEarnedLifetime());
    case GoldSpentLifetime:
      return atMost(done.GoldSpentLifetime());
    case EnergyEarnedLifetime:
      return atMost(done.EnergyEarnedLifetime());
    case EnergySpentLifetime:
      return atMost(done.EnergySpentLifetime());
    case GemsSpentLifetime:
      return atMost(done.GemsSpentLifetime());
    case GemsEarnedLifetime:
      return atMost(done.GemsEarnedLifetime());
    case DocksOwned:
      return follow(_around.Docks.DocksCount());
    case BattleLevelWon:  // the level to be won next has passed it
      return follow(
          _around.Saga.CurrentLevel().Select([required](std::int32_t next) { return required < next; }));
    case UnlockShipX:
      return follow(_around.Blueprints.UnlockedBlueprints().ObserveCountChanged(true).Select(
          [this, ship = dto.SubType](std::int32_t) {
            return _around.Blueprints.UnlockedBlueprints().Contains(ship);
          }));
    case BattlesBuildingBuilt:
      return follow(_around.Tutorial.ShipBattlesOpenedAtLeastOnce());
    case ShipyardBuildingBuilt:
      return follow(_around.Shipyard.IsBuilt());
    case CompleteBattleTutorial:
      return follow(_around.Tutorial.ShipBattlesTutorialComplete());

    // What is gained from now on
    case EarnGold:
      return gains(done.GoldEarnedLifetime());
    case GoldSpent:
      return gains(done.GoldSpentLifetime());
    case EarnEnergy:
      return gains(done.EnergyEarnedLifetime());
    case EnergySpent:
      return gains(done.EnergySpentLifetime());
    case GemsEarned:
      return gains(done.GemsEarnedLifetime());
    case GemsSpent:
      return gains(done.GemsSpentLifetime());
    case FightXAmountBattles:
      return gains(done.BattlesFoughtLifetime());
    case ReplayXBattles:
      return gains(done.BattlesReplayedLifetime());
    case SailXTimes:
      return CountGainsAndAbsence(requirement, life, done.SailTimesLifetime());
    case LevelUpShips:
      return SubscribeForEachEntry(life, _around.Fleet.ShipModels(),
                                   [&requirement](IDisposer& shipLife, const ShipModelPool::Ship& ship) {
                                     CountGains(requirement, shipLife, ship->Ship.Level());
                                   });

    // What happens from now on
    case OpenChests:
      return each(_around.Chests.ChestOpened());
    case CollectGoldPiles:
      return each(_around.Loot.GoldPileCollected());
    case BuyBoosts:
      return each(_around.Boosts.BoostPurchased());
    case WatchXNumberOfAds:
      return each(_around.Videos.VideoRewarded());
    case UseAdBoost:
      return each(_around.AdBoost.OnAdBoostTimeAdded());
    case CollectXDailyRewards:
      return each(_around.DailyRewards.OnClaim());
    case ExchangeCards:
      _around.Exchange.OnExchange().Subscribe(
          life, [&requirement](std::int32_t parts) { Count(requirement, parts); });
      return;
    case SellShip:
      return SubscribeForEachEntry(life, _around.Fleet.ShipModels(),
                                   [&requirement](IDisposer& shipLife, const ShipModelPool::Ship& ship) {
                                     ship->OnSellShip().Subscribe(
                                         shipLife, [&requirement] { requirement.SetProgress(1); });
                                   });
    case BuyShip:
      _around.Ships.ShipPool().ObserveAdd().Subscribe(life, [&requirement] { requirement.SetProgress(1); });
      return;
    case BeActiveForXConsecutiveDays:
      return KeepWith(life, std::make_shared<LoginStreak>(life, requirement, required, _around.Days));
  }
  throw std::out_of_range(
      fmt::format("No mission can ask for {} yet", static_cast<std::int32_t>(dto.RequirementType)));
}

}  // namespace varnholt
