#pragma once
#include "game/balance/RewardItem.h"
#include "game/balance/RewardType.h"

namespace varnholt::tables {

// What can be given, as it is said where it is given: Open(kSmallChest), Gems(15), Gold(kTwoHours).
inline RewardItem Gems(double amount) { return {RewardType::PremiumCurrency, 0, amount}; }
inline RewardItem Energy(double amount) { return {RewardType::Energy, 0, amount}; }
inline RewardItem Coins(double amount) { return {RewardType::CaptainCash, 0, amount}; }
inline RewardItem Hire(std::int32_t captain) { return {RewardType::Captain, captain, 1}; }

// What the fleet earns in that time without the player.
enum Hours : std::int32_t {
  kHalfAnHour = 1003,
  kOneHour = 1000,
  kTwoHours = 1001,
  kThreeHours = 1002,
  kFourHours = 1010,
  kSixteenHours = 1020
};
inline RewardItem Gold(Hours hours) { return {RewardType::InstantCashConsumable, hours, 1}; }

enum ChestId : std::int32_t {
  kSmallChest = 3000,
  kChest = 3001,
  kLargeChest = 3002,
  kThirdDockGift = 3100,
  kBattleChest = 3101,
  kBossChest = 3102,
  kBlueprintChest = 3103,
  kSecondDockGift = 3104,
  kFirstBlueprintsChest = 3105
};
inline RewardItem Open(ChestId chest) { return {RewardType::ShipPartsChestsConsumable, chest, 1}; }

}  // namespace varnholt::tables
