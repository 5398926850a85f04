#pragma once
#include <cstdint>

namespace varnholt {

// What there is to celebrate. Each has its own way to be shown.
enum class RewardOverlayType : std::int32_t {
  SimpleReward = 500,
  Purchase = 600,  // for money
  SimpleUnlockReward = 1000,
  InstantCashShip = 1100,
  AdBoost = 1200,
  EnergyAd = 1300,
  AutomationEnabled = 2001,
  RouteSelectionEnabled = 2002,
  ShipBattlesEnabled = 3000,
  ShopUnlocked = 3001,
  AdBoostUnlocked = 3002,
  BlueprintUnlocked = 4000,
  BoostCardsUnlocked = 5000,
  BoostCardAcquired = 5100,
  CaptainUnlocked = 6000,
  CaptainRankUp = 6001,
  CaptainsBuildingUnlocked = 6100
};

}  // namespace varnholt
