#include "game/RulesInstaller.h"

#include "game/adboost/AdBoostInstaller.h"
#include "game/battles/BattlesInstaller.h"
#include "game/boosts/BoostsInstaller.h"
#include "game/calendar/CalendarInstaller.h"
#include "game/captains/CaptainsInstaller.h"
#include "game/chests/ChestsInstaller.h"
#include "game/docks/DocksInstaller.h"
#include "game/economy/EconomyInstaller.h"
#include "game/fleet/FleetInstaller.h"
#include "game/fog/FogInstaller.h"
#include "game/gifts/GiftsInstaller.h"
#include "game/idle/IdleInstaller.h"
#include "game/loot/LootInstaller.h"
#include "game/messages/MessagesInstaller.h"
#include "game/missions/MissionsInstaller.h"
#include "game/offers/OffersInstaller.h"
#include "game/purchases/PurchasesInstaller.h"
#include "game/rewards/RewardsInstaller.h"
#include "game/shipyard/ShipyardInstaller.h"
#include "game/shop/ShopInstaller.h"
#include "game/treasures/TreasuresInstaller.h"
#include "game/tutorial/TutorialInstaller.h"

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
