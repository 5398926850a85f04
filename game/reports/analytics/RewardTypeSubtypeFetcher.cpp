/*
 * Finds a short text for a reward: the reward's type picks the table, its subtype is the id looked
 * up there. Description does the lookup, and SubTypeToString takes the blanks out of the result.
 * Captain names have a method of their own and keep their blanks.
 */
#include "game/reports/analytics/RewardTypeSubtypeFetcher.h"

#include <fmt/format.h>

#include "base/text/TimeFormatter.h"
#include "game/balance/BoostCardsConfig.h"
#include "game/balance/BoostsBundlesConfig.h"
#include "game/balance/CaptainCashBundlesConfig.h"
#include "game/balance/EnergyBundlesConfig.h"
#include "game/balance/InstantCashBundlesConfig.h"
#include "game/balance/RewardType.h"
#include "game/balance/ShipPartsGatchaData.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/captains/CaptainsData.h"

namespace varnholt {
namespace {

// The largest unit alone: 90 minutes are 2h.
std::string Short(std::int64_t seconds) { return TimeFormatter::ConvertTimeToShortString(seconds, true); }

}  // namespace

std::string RewardTypeSubtypeFetcher::GetCaptainName(std::int32_t id) const {
  return _sources.CaptainTable.GetCaptainName(id);
}

std::string RewardTypeSubtypeFetcher::SubTypeToString(const RewardItem& rewardItem) const {
  std::string text = Description(rewardItem);
  // "Big Chest" becomes "BigChest". Two names that differ in blanks alone would come out the same.
  std::erase(text, ' ');
  return text;
}

std::string RewardTypeSubtypeFetcher::Description(const RewardItem& rewardItem) const {
  const std::int32_t id = rewardItem.SubType;
  switch (rewardItem.RewardType) {
    case RewardType::InstantCashConsumable:
      return Short(_sources.CashPacks.GetPackage(id).Seconds);
    case RewardType::Energy:
      return _sources.EnergyPacks.GetPackage(id).Name;
    case RewardType::CaptainCash:
      return _sources.CaptainCashPacks.GetPackage(id).Name;
    case RewardType::Boost: {
      const BoostsPackageData& boost = _sources.BoostPacks.GetPackage(id);
      // A multiplier of 2 for 5400 seconds gives "2x2h", as the 90 minutes are rounded to the
      // largest unit.
      return fmt::format("{}x{}", boost.Multiplier, Short(boost.Seconds));
    }
    case RewardType::ShipPartsChestsConsumable:
      return _sources.ChestTable.ChestName(id);
    // Blueprints carry the id of their ship, so both give the same name and the reward type has to
    // tell them apart.
    case RewardType::BlueprintsConsumable:
    case RewardType::Ship:
      return _sources.ShipTable.GetName(id);
    case RewardType::Artifact:
      // This is the key of the name, not the name a player reads.
      return _sources.BoostCards.GetNameKey(id);
    default:
      // Types without a table here still get a text, the bare id: 7 gives "7".
      return fmt::to_string(id);
  }
}

}  // namespace varnholt
