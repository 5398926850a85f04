#pragma once
#include <string>

#include "game/balance/InstantCashBundlesConfig.h"
#include "game/balance/RewardType.h"
#include "game/balance/RewardsSpriteConfig.h"
#include "game/fleet/captains/CaptainPortraits.h"

namespace varnholt {

// The names of the pictures that rewards are shown by.
class SpriteService {
 public:
  SpriteService(const RewardsSpriteConfig& rewardPictures, const InstantCashBundlesConfig& cashPacks)
      : _rewardPictures(rewardPictures), _cashPacks(cashPacks) {}

  static std::string GetShipPartsChestClosedSprite(std::int32_t chestId) {
    return "parts_chest_" + std::to_string(chestId);
  }
  std::string GetRewardSprite(RewardType rewardId, std::int32_t subType) const {
    switch (rewardId) {
      case RewardType::InstantCashConsumable:
        return _cashPacks.GetPackage(subType).Sprite;
      case RewardType::ShipPartsChestsConsumable:
        return GetShipPartsChestClosedSprite(subType);
      case RewardType::Captain:
        return CaptainPortraits::GetPortrait(subType);
      default:
        return _rewardPictures.GetRewardSprite(rewardId);
    }
  }

 private:
  const RewardsSpriteConfig& _rewardPictures;
  const InstantCashBundlesConfig& _cashPacks;
};

}  // namespace varnholt
