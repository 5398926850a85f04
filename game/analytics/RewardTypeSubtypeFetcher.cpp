#include "game/analytics/RewardTypeSubtypeFetcher.h"

namespace varnholt {

std::string RewardTypeSubtypeFetcher::SubTypeToString(const RewardItem& rewardItem) const {
  std::string text = Description(rewardItem);
  std::erase(text, ' ');
  return text;
}

std::string RewardTypeSubtypeFetcher::Description(const RewardItem& rewardItem) const {
  switch (rewardItem.RewardType) {
    case RewardType::ShipPartsChestsConsumable:
      return _chests.ChestName(rewardItem.SubType);
    case RewardType::BlueprintsConsumable:
    case RewardType::Ship:
      return _ships.GetName(rewardItem.SubType);
    default:
      return std::to_string(rewardItem.SubType);
  }
}

}  // namespace varnholt
