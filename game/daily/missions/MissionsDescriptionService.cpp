#include "game/daily/missions/MissionsDescriptionService.h"

#include <algorithm>
#include <array>
#include <fmt/format.h>
#include <stdexcept>

#include "base/collections/DoubleExtensions.h"

namespace varnholt {
namespace {

using enum MissionRequirementType;

struct BundleName {
  std::int32_t id;
  const char *term, *analytics;
};
constexpr std::array kBundles{BundleName{1000, "MissionBundleGoldMissions", "GoldMissions"},
                              BundleName{2000, "MissionBundleGemMissions", "GemMissions"},
                              BundleName{3000, "MissionBundleConsecutivelogins", "ConsecutiveLogins"},
                              BundleName{4000, "MissionBundleDock", "BundleDock"},
                              BundleName{5000, "MissionBundleBattleProgression", "BattleProgression"},
                              BundleName{6000, "MissionBundleBattleAmount", "BattleAmount"},
                              BundleName{7000, "MissionBundleAdWatcher", "AdWatcher"},
                              BundleName{8000, "MissionBundleTutorial", "TutorialMissions"}};

const BundleName& NameOf(std::int32_t bundleId) {
  const auto name = std::ranges::find(kBundles, bundleId, &BundleName::id);
  if (name == kBundles.end()) throw std::logic_error(fmt::format("Bundle Id not set {}", bundleId));
  return *name;
}

[[noreturn]] void NotShown(MissionRequirementType type, const char* where) {
  if (type == AutoUnlock) throw std::logic_error(fmt::format("AutoUnlock can't be used in {}", where));
  if (type == CompleteBattleTutorial)
    throw std::logic_error(fmt::format("CompleteBattleTutorial can't be used in {}", where));
  throw std::out_of_range("requirementType");
}

// What is counted on after it is reached: 12/10. Amounts of money and energy stop at their goal.
bool CountsOn(MissionRequirementType type) {
  switch (type) {
    case HaveCash:
    case DocksOwned:
    case FightXAmountBattles:
    case UnlockShipX:
    case WatchXNumberOfAds:
    case BeActiveForXConsecutiveDays:
    case BattlesBuildingBuilt:
    case ShipyardBuildingBuilt:
    case LevelUpShips:
    case CollectGoldPiles:
    case OpenChests:
    case ExchangeCards:
    case BuyBoosts:
    case UseAdBoost:
    case CollectXDailyRewards:
    case ReplayXBattles:
    case SailXTimes:
      return true;
    case GoldEarnedLifetime:
    case GoldSpentLifetime:
    case EarnGold:
    case GoldSpent:
    case EnergyEarnedLifetime:
    case EnergySpentLifetime:
    case EarnEnergy:
    case EnergySpent:
    case GemsSpent:
    case GemsEarned:
    case GemsSpentLifetime:
    case GemsEarnedLifetime:
    case BattleLevelWon:
    case SellShip:
    case BuyShip:
      return false;
    case AutoUnlock:
    case CompleteBattleTutorial:
      break;
  }
  NotShown(type, "GetMissionProgressText");
}

}  // namespace

std::string MissionsDescriptionService::GetMissionBundleName(std::int32_t bundleId) const {
  return _texts.Get(NameOf(bundleId).term);
}

std::string MissionsDescriptionService::GetMissionBundleAnalyticsName(std::int32_t bundleId) const {
  return NameOf(bundleId).analytics;
}

std::string MissionsDescriptionService::GetMissionDescription(MissionRequirementType requirementType,
                                                              std::int32_t requirementSubType,
                                                              double requiredValue) const {
  const std::int32_t whole = WholePart(requiredValue);
  switch (requirementType) {
    case HaveCash:
      return _texts.MissionHaveCash(requiredValue);
    case DocksOwned:
      return _texts.MissionDocksOwned(whole);
    case GoldEarnedLifetime:
      return _texts.MissionGoldEarnedLifetime(requiredValue);
    case GoldSpentLifetime:
      return _texts.MissionGoldSpentLifetime(requiredValue);
    case EarnGold:
      return _texts.MissionEarnGold(requiredValue);
    case BattleLevelWon:
      return _texts.MissionBattleLevelWon(whole);
    case FightXAmountBattles:
      return _texts.MissionFightXAmountBattles(whole);
    case UnlockShipX:
      return _texts.MissionUnlockShip(_texts.Get(_ships.GetName(requirementSubType)));
    case WatchXNumberOfAds:
      return _texts.MissionWatchXNumberOfAds(whole);
    case BeActiveForXConsecutiveDays:
      return _texts.MissionBeActiveForXConsecutiveDays(whole);
    case EnergyEarnedLifetime:
      return _texts.MissionEnergyEarnedLifetime(whole);
    case EnergySpentLifetime:
      return _texts.MissionEnergySpentLifetime(whole);
    case EarnEnergy:
      return _texts.MissionEarnEnergy(whole);
    case BattlesBuildingBuilt:
      return _texts.Get("MissionBattlesBuildingBuilt");
    case ShipyardBuildingBuilt:
      return _texts.Get("MissionShipyardBuildingBuilt");
    case GemsSpent:
      return _texts.MissionGemsSpent(requiredValue);
    case GemsEarned:
      return _texts.MissionGemsEarned(requiredValue);
    case GemsSpentLifetime:
      return _texts.MissionGemsSpentLifetime(requiredValue);
    case GemsEarnedLifetime:
      return _texts.MissionGemsEarnedLifetime(requiredValue);
    case EnergySpent:
      return _texts.MissionEnergySpent(whole);
    case GoldSpent:
      return _texts.MissionGoldSpent(requiredValue);
    case LevelUpShips:
      return _texts.MissionLevelUpShips(whole);
    case CollectGoldPiles:
      return _texts.MissionCollectGoldPiles(whole);
    case OpenChests:
      return _texts.MissionOpenChests(whole);
    case ExchangeCards:
      return _texts.MissionExchangeCards(whole);
    case BuyBoosts:
      return _texts.MissionBuyBoosts(whole);
    case UseAdBoost:
      return _texts.MissionUseAdBoost(whole);
    case SellShip:
      return _texts.Get("MissionSellShip");
    case BuyShip:
      return _texts.Get("MissionBuyShip");
    case CollectXDailyRewards:
      return _texts.MissionCollectXDailyRewards(whole);
    case ReplayXBattles:
      return _texts.MissionReplayXBattles(whole);
    case SailXTimes:
      return _texts.MissionSailXTimes(whole);
    case AutoUnlock:
    case CompleteBattleTutorial:
      break;
  }
  NotShown(requirementType, "GetMissionDescription");
}

std::string MissionsDescriptionService::GetMissionProgressText(MissionRequirementType requirementType,
                                                               double progress, double requiredValue) const {
  if (!CountsOn(requirementType)) progress = std::min(progress, requiredValue);
  if (requirementType == BattleLevelWon)
    return _texts.XOutOfY(NumberFormatter::MinifyOwned(progress), std::string("1"));
  return _texts.XOutOfY(NumberFormatter::MinifyOwned(progress), NumberFormatter::MinifyFormat(requiredValue));
}

}  // namespace varnholt
