#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What missions ask for, and when there are new ones.
class MissionTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  Text DailyMissionX(std::int32_t x) const { return Say("DailyMissionX", x); }
  Text DailyMissionsResetIn(std::int64_t seconds) const {
    return Say("DailyMissionsResetIn", Time(seconds, 2));
  }

  // What there is to do. The value stands out, and never parts from its icon.
  Text MissionHaveCash(double amount) const { return Mission("MissionHaveCash", Cash(amount)); }
  Text MissionGoldEarnedLifetime(double amount) const {
    return Mission("MissionGoldEarnedLifetime", Cash(amount));
  }
  Text MissionGoldSpentLifetime(double amount) const {
    return Mission("MissionGoldSpentLifetime", Cash(amount));
  }
  Text MissionGoldSpent(double amount) const { return Mission("MissionGoldSpent", Cash(amount)); }
  Text MissionEarnGold(double amount) const { return Mission("MissionEarnGold", Cash(amount)); }
  Text MissionGemsEarnedLifetime(double amount) const {
    return Mission("MissionGemsEarnedLifetime", SuperCash(amount));
  }
  Text MissionGemsSpentLifetime(double amount) const {
    return Mission("MissionGemsSpentLifetime", SuperCash(amount));
  }
  Text MissionGemsSpent(double amount) const { return Mission("MissionGemsSpent", SuperCash(amount)); }
  Text MissionGemsEarned(double amount) const { return Mission("MissionGemsEarned", SuperCash(amount)); }
  Text MissionEnergyEarnedLifetime(std::int32_t amount) const {
    return Mission("MissionEnergyEarnedLifetime", Energy(amount));
  }
  Text MissionEnergySpentLifetime(std::int32_t amount) const {
    return Mission("MissionEnergySpentLifetime", Energy(amount));
  }
  Text MissionEarnEnergy(std::int32_t amount) const { return Mission("MissionEarnEnergy", Energy(amount)); }
  Text MissionEnergySpent(std::int32_t amount) const {
    return NonBreaking(Say("MissionEnergySpent", Colorize(Energy(amount), ZQVColors::Orange)));
  }
  Text MissionBattleLevelWon(std::int32_t amount) const {
    return Mission("MissionBattleLevelWon", LogText(amount));
  }
  Text MissionDocksOwned(std::int32_t amount) const { return Mission("MissionDocksOwned", LogText(amount)); }
  Text MissionOpenChests(std::int32_t amount) const {
    return amount == 1 ? Say("MissionOpenOneChest") : Mission("MissionOpenChests", LogText(amount));
  }
  Text MissionCollectGoldPiles(std::int32_t amount) const {
    return Mission("MissionCollectGoldPiles", LogText(amount));
  }
  Text MissionBuyBoosts(std::int32_t amount) const {
    return amount == 1 ? Say("MissionBuyOneBoost") : Mission("MissionBuyBoosts", LogText(amount));
  }
  Text MissionFightXAmountBattles(std::int32_t amount) const {
    return Mission("MissionFightXAmountBattles", LogText(amount));
  }
  Text MissionWatchXNumberOfAds(std::int32_t amount) const {
    return Mission("MissionWatchXNumberOfAds", LogText(amount));
  }
  Text MissionBeActiveForXConsecutiveDays(std::int32_t amount) const {
    return Mission("MissionBeActiveForXConsecutiveDays", LogText(amount));
  }
  Text MissionLevelUpShips(std::int32_t amount) const {
    return Mission("MissionLevelUpShips", LogText(amount));
  }
  Text MissionUseAdBoost(std::int32_t amount) const {
    return amount == 1 ? Say("MissionUseAdBoostOnce") : Mission("MissionUseAdBoost", LogText(amount));
  }
  Text MissionExchangeCards(std::int32_t amount) const {
    return Mission("MissionExchangeCards", LogText(amount));
  }
  Text MissionCollectXDailyRewards(std::int32_t amount) const {
    return amount == 1 ? Say("MissionCollectDailyReward")
                       : Mission("MissionCollectXDailyRewards", LogText(amount));
  }
  Text MissionReplayXBattles(std::int32_t amount) const {
    return Mission("MissionReplayXBattles", LogText(amount));
  }
  Text MissionSailXTimes(std::int32_t amount) const { return Mission("MissionSailXTimes", LogText(amount)); }
  Text MissionUnlockShip(const Text& ship) const { return Mission("MissionUnlockShip", ship); }

 private:
  Text Mission(const char* term, const Text& value) const {
    return Say(term, NonBreaking(Colorize(value, ZQVColors::Orange)));
  }
};

}  // namespace varnholt
