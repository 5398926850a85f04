#include "game/RulesInstaller.h"

#include "game/battle/BattlesInstaller.h"
#include "game/daily/calendar/CalendarInstaller.h"
#include "game/daily/missions/MissionsInstaller.h"
#include "game/daily/treasures/TreasuresInstaller.h"
#include "game/economy/EconomyInstaller.h"
#include "game/economy/boosts/BoostsInstaller.h"
#include "game/economy/purchases/PurchasesInstaller.h"
#include "game/fleet/FleetInstaller.h"
#include "game/fleet/captains/CaptainsInstaller.h"
#include "game/fleet/docks/DocksInstaller.h"
#include "game/fleet/shipyard/ShipyardInstaller.h"
#include "game/idle/IdleInstaller.h"
#include "game/island/fog/FogInstaller.h"
#include "game/rewards/RewardsInstaller.h"
#include "game/rewards/chests/ChestsInstaller.h"
#include "game/rewards/gifts/GiftsInstaller.h"
#include "game/rewards/loot/LootInstaller.h"
#include "game/screen/messages/MessagesInstaller.h"
#include "game/screen/tutorial/TutorialInstaller.h"
#include "game/shop/ShopInstaller.h"
#include "game/shop/offers/OffersInstaller.h"
#include "game/videos/adboost/AdBoostInstaller.h"
#include "game/videos/ads/AdsInstaller.h"

namespace varnholt {

void InstallRules(Context& savegame, Context& game) {
  InstallMessages(savegame);
  InstallRewards(savegame);
  InstallTutorial(savegame);
  InstallEconomy(savegame, game);
  InstallPurchases(savegame);
  InstallBoosts(savegame);
  InstallCaptains(savegame);
  InstallDocks(savegame, game);
  InstallAdRules(savegame);
  InstallAdBoost(savegame);
  InstallFleet(savegame, game);
  InstallShipyard(savegame, game);
  InstallChests(savegame, game);
  InstallIdle(savegame);
  InstallFog(savegame);
  InstallGifts(savegame);
  InstallBattles(savegame, game);
  InstallShop(savegame);
  InstallOffers(savegame);
  InstallLoot(game);
  InstallTreasures(savegame, game);
  InstallCalendar(savegame, game);
  InstallMissions(savegame, game);
}

}  // namespace varnholt
