#pragma once
#include "game/balance/MissionRequirementType.h"

namespace varnholt {

// What a mission is recognised by: a picture, and the colour of the tile on which it stands.
struct MissionLook {
  const char *icon, *ground;

  static MissionLook Of(MissionRequirementType type) {
    using enum MissionRequirementType;
    switch (type) {
      case HaveCash:
      case GoldEarnedLifetime:
      case GoldSpentLifetime:
      case EarnGold:
      case GoldSpent:
      case CollectGoldPiles:
        return {"icon_pile", "blue"};
      case GemsSpent:
      case GemsEarned:
      case GemsSpentLifetime:
      case GemsEarnedLifetime:
        return {"icon_gem", "green"};
      case EnergyEarnedLifetime:
      case EnergySpentLifetime:
      case EarnEnergy:
      case EnergySpent:
        return {"icon_energy", "violet"};
      case BattleLevelWon:
        return {"icon_skull", "coral"};
      case FightXAmountBattles:
      case ReplayXBattles:
      case BattlesBuildingBuilt:
        return {"icon_swords", "coral"};
      case WatchXNumberOfAds:
        return {"icon_video", "blue"};
      case BeActiveForXConsecutiveDays:
        return {"icon_calendar", "green"};
      case LevelUpShips:
        return {"icon_arrow_up", "green"};
      case OpenChests:
      case ExchangeCards:
        return {"icon_chest", "teal"};
      case BuyBoosts:
      case UseAdBoost:
        return {"icon_boost", "violet"};
      case CollectXDailyRewards:
        return {"icon_gift", "yellow"};
      case SailXTimes:
      case SellShip:
      case BuyShip:
        return {"icon_boat", "blue"};
      case UnlockShipX:
        return {"icon_blueprint", "orange"};
      case DocksOwned:
      case ShipyardBuildingBuilt:
      case AutoUnlock:  // these two are never shown
      case CompleteBattleTutorial:
        break;
    }
    return {"icon_hammer", "orange"};
  }
};

}  // namespace varnholt
