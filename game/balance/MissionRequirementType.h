#pragma once
#include <cstdint>

namespace varnholt {

// What a mission asks for. What is earned, spent or done counts from the mission's beginning, unless it says
// "lifetime".
enum class MissionRequirementType : std::int32_t {
  AutoUnlock = 0,
  HaveCash = 1,
  DocksOwned = 2,
  GoldEarnedLifetime = 3,
  GoldSpentLifetime = 4,
  EarnGold = 5,
  BattleLevelWon = 6,
  FightXAmountBattles = 7,
  UnlockShipX = 8,
  WatchXNumberOfAds = 9,
  BeActiveForXConsecutiveDays = 10,
  EnergyEarnedLifetime = 11,
  EnergySpentLifetime = 12,
  EarnEnergy = 13,
  BattlesBuildingBuilt = 14,
  ShipyardBuildingBuilt = 15,
  GemsSpent = 16,
  GemsEarned = 17,
  GemsSpentLifetime = 18,
  GemsEarnedLifetime = 19,
  EnergySpent = 20,
  GoldSpent = 21,
  LevelUpShips = 22,
  CollectGoldPiles = 23,
  OpenChests = 24,
  ExchangeCards = 25,
  BuyBoosts = 26,
  UseAdBoost = 27,
  SellShip = 28,
  BuyShip = 29,
  CollectXDailyRewards = 30,
  ReplayXBattles = 31,
  SailXTimes = 32,
  CompleteBattleTutorial = 33
};

}  // namespace varnholt
