/*
 * Tells for each type of requirement how a mission that asks for it is worded, drawn and counted.
 * A row of the table joins the type to a term, a look and a Watch function, and Of finds the row.
 * The requirements factory then calls Watch once, which ties the goal to its source in the game,
 * and from there on progress arrives without the table. The value in the sentence matters for
 * counting too: Steps makes 1 enough for those before Number, and the required value for Number
 * and those after it.
 */
#include <algorithm>
#include <fmt/format.h>
#include <iterator>
#include <stdexcept>

#include "game/daily/missions/MissionGoal.h"
#include "game/daily/missions/MissionKind.h"

namespace varnholt {
namespace {

using enum MissionRequirementType;
using enum MissionKind::Value;
using Goal = const MissionGoal&;
using Stats = StatisticsPersistence;

// The looks that several rows share; one that a single row needs is written in that row.
// MissionView::SetLook looks up the first name among the sprites and the second among the colours
// of the styles, so a new look needs both to exist there.
constexpr MissionLook kPile{"icon_pile", "blue"}, kGem{"icon_gem", "green"}, kBolt{"icon_energy", "violet"},
    kSwords{"icon_swords", "coral"}, kBoat{"icon_boat", "blue"}, kChest{"icon_chest", "teal"},
    kWind{"icon_boost", "violet"}, kHammer{"icon_hammer", "orange"};

// kWhat is a getter of the statistics, fixed at compile time, so each instance is a plain function
// that fits into the Watch pointer without a capture. This one is for goals to which the player's
// earlier doings count as well.
template <auto kWhat>
void InAll(Goal goal) {
  goal.FollowUpToGoal((goal.Game.Statistics.*kWhat)());
}
// Takes the same lifetime totals as InAll, but counts their gains: GoldEarnedLifetime serves both
// the mission of that name and EarnGold, where what was earned earlier doesn't help.
template <auto kWhat>
void FromNowOn(Goal goal) {
  goal.CountGains((goal.Game.Statistics.*kWhat)());
}

// All that a mission can ask for: what it says, how it looks, and what brings the player nearer to it.
constexpr MissionKind kKinds[] = {
    // What is, or has been since the first day
    {HaveCash, {"MissionHaveCash", Gold}, kPile, [](Goal g) { g.FollowUpToGoal(g.Game.Cash.Amount()); }},
    {GoldEarnedLifetime, {"MissionGoldEarnedLifetime", Gold}, kPile, InAll<&Stats::GoldEarnedLifetime>},
    {GoldSpentLifetime, {"MissionGoldSpentLifetime", Gold}, kPile, InAll<&Stats::GoldSpentLifetime>},
    {GemsEarnedLifetime, {"MissionGemsEarnedLifetime", Gems}, kGem, InAll<&Stats::GemsEarnedLifetime>},
    {GemsSpentLifetime, {"MissionGemsSpentLifetime", Gems}, kGem, InAll<&Stats::GemsSpentLifetime>},
    {EnergyEarnedLifetime,
     {"MissionEnergyEarnedLifetime", Energy},
     kBolt,
     InAll<&Stats::EnergyEarnedLifetime>},
    {EnergySpentLifetime, {"MissionEnergySpentLifetime", Energy}, kBolt, InAll<&Stats::EnergySpentLifetime>},
    {DocksOwned,
     {"MissionDocksOwned", Number},
     kHammer,
     [](Goal g) { g.Follow(g.Game.OwnDocks.DocksCount()); }},
    {UnlockShipX,
     {"MissionUnlockShip", Ship},
     {"icon_blueprint", "orange"},
     [](Goal g) {
       // The lambda below keeps a reference to this collection and reads it at each change, so it
       // has to live as long as the goal is watched.
       const auto& blueprints = g.Game.Blueprints.UnlockedBlueprints();
       // The count is only the signal, and its value is ignored: what matters is whether the one
       // ship asked for is among the blueprints now. Its type is copied, because the goal passed
       // in is a temporary that is gone when Watch returns.
       g.Follow(blueprints.ObserveCountChanged(true).Select(
           [&blueprints, ship = g.Asked.SubType](std::int32_t) { return blueprints.Contains(ship); }));
     }},
    {BattleLevelWon,
     {"MissionBattleLevelWon", Battle},
     {"icon_skull", "coral"},
     [](Goal g) {  // won once the next level to win lies behind it
       // RequiredValue names a level here, not an amount. If level 10 is asked for, a next level
       // of 10 gives false and 11 gives true. Battle stands before Number, so Steps asks for a
       // single step and not for ten.
       g.Follow(g.Game.Saga.CurrentLevel().Select(
           [asked = g.Asked.RequiredValue](std::int32_t next) { return asked < next; }));
     }},
    {BattlesBuildingBuilt,
     {"MissionBattlesBuildingBuilt", Deed},
     kSwords,
     [](Goal g) { g.Follow(g.Game.Tutorial.ShipBattlesOpenedAtLeastOnce()); }},
    {ShipyardBuildingBuilt,
     {"MissionShipyardBuildingBuilt", Deed},
     kHammer,
     [](Goal g) { g.Follow(g.Game.Shipyard.IsBuilt()); }},
    {CompleteBattleTutorial,
     {"CompleteBattleTutorial", Hidden},
     kSwords,
     [](Goal g) { g.Follow(g.Game.Tutorial.ShipBattlesTutorialComplete()); }},
    {AutoUnlock, {"AutoUnlock", Hidden}, kHammer, [](Goal g) { g.Reached.SetProgress(1); }},

    // What is gained from now on
    {EarnGold, {"MissionEarnGold", Gold}, kPile, FromNowOn<&Stats::GoldEarnedLifetime>},
    {GoldSpent, {"MissionGoldSpent", Gold}, kPile, FromNowOn<&Stats::GoldSpentLifetime>},
    {GemsEarned, {"MissionGemsEarned", Gems}, kGem, FromNowOn<&Stats::GemsEarnedLifetime>},
    {GemsSpent, {"MissionGemsSpent", Gems}, kGem, FromNowOn<&Stats::GemsSpentLifetime>},
    {EarnEnergy, {"MissionEarnEnergy", Energy}, kBolt, FromNowOn<&Stats::EnergyEarnedLifetime>},
    {EnergySpent,
     {.Term = "MissionEnergySpent", .Value = Energy, .StaysOnOneLine = true},
     kBolt,
     FromNowOn<&Stats::EnergySpentLifetime>},
    {FightXAmountBattles,
     {"MissionFightXAmountBattles", Number},
     kSwords,
     FromNowOn<&Stats::BattlesFoughtLifetime>},
    {ReplayXBattles, {"MissionReplayXBattles", Number}, kSwords, FromNowOn<&Stats::BattlesReplayedLifetime>},
    {SailXTimes,
     {"MissionSailXTimes", Number},
     kBoat,
     [](Goal g) { g.CountGainsAndAbsence(g.Game.Statistics.SailTimesLifetime()); }},
    {LevelUpShips,
     {"MissionLevelUpShips", Number},
     {"icon_arrow_up", "green"},
     [](Goal all) {
       // Each ship's level is watched by itself, with the goal g that ForEachShip hands over
       // together with the ship, not with the outer one.
       all.ForEachShip([](Goal g, const ShipModel& ship) { g.CountGains(ship.SavedShip.Level()); });
     }},

    // What happens from now on
    {OpenChests,
     {"MissionOpenChests", Number, "MissionOpenOneChest"},
     kChest,
     [](Goal g) { g.CountEach(g.Game.Chests.ChestOpened()); }},
    {ExchangeCards,
     {"MissionExchangeCards", Number},
     kChest,
     [](Goal g) { g.CountAll(g.Game.Exchange.OnExchange()); }},
    {CollectGoldPiles,
     {"MissionCollectGoldPiles", Number},
     kPile,
     [](Goal g) { g.CountEach(g.Game.Loot.GoldPileCollected()); }},
    {BuyBoosts,
     {"MissionBuyBoosts", Number, "MissionBuyOneBoost"},
     kWind,
     [](Goal g) { g.CountEach(g.Game.BoostNews.BoostPurchased()); }},
    {UseAdBoost,
     {"MissionUseAdBoost", Number, "MissionUseAdBoostOnce"},
     kWind,
     [](Goal g) { g.CountEach(g.Game.AdBoost.OnAdBoostTimeAdded()); }},
    {WatchXNumberOfAds,
     {"MissionWatchXNumberOfAds", Number},
     {"icon_video", "blue"},
     [](Goal g) { g.CountEach(g.Game.VideoNews.VideoRewarded()); }},
    {CollectXDailyRewards,
     {"MissionCollectXDailyRewards", Number, "MissionCollectDailyReward"},
     {"icon_gift", "yellow"},
     [](Goal g) { g.CountEach(g.Game.Calendar.OnClaim()); }},
    {BeActiveForXConsecutiveDays,
     {"MissionBeActiveForXConsecutiveDays", Number},
     {"icon_calendar", "green"},
     [](Goal g) {
       // KeepWith gets the shared pointer along with the goal's life, as nothing else in this
       // lambda holds on to the streak after it returns.
       KeepWith(g.Life, std::make_shared<LoginStreak>(g.Life, g.Reached, g.Asked.RequiredValue, g.Game.Days));
     }},
    {BuyShip, {"MissionBuyShip", Deed}, kBoat, [](Goal g) { g.Await(g.Game.Fleet.ShipPool().ObserveAdd()); }},
    {SellShip,
     {"MissionSellShip", Deed},
     kBoat,
     [](Goal all) { all.ForEachShip([](Goal g, const ShipModel& ship) { g.Await(ship.OnSellShip()); }); }},
};

}  // namespace

// Searches the table from the top, so a type should have one row: a second would never be found.
// The row returned is a constant that lasts as long as the program, and callers may keep the
// reference.
const MissionKind& MissionKind::Of(MissionRequirementType type) {
  const auto kind = std::ranges::find(kKinds, type, &MissionKind::Type);
  // Has to come before the row is read, since the end of the table is no row. A type that is new
  // to the enum ends here until it gets one.
  if (kind == std::end(kKinds))
    throw std::out_of_range(fmt::format("No mission can ask for {} yet", static_cast<std::int32_t>(type)));
  return *kind;
}

}  // namespace varnholt
