#include "game/fleet/IdleCashCalculationModel.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

// The first ship with its real values: a trip takes 9 seconds and pays 5.
class VoyageTest : public FleetGame {};

TEST_F(VoyageTest, ATripPaysItsCargoOnce) {
  First().State.StartRoute();
  Play(50);
  First().State.StartRoute();  // a tap on a ship at sea
  EXPECT_EQ(FirstRecord().ShipLocation, ShipLocation::Sailing);
  EXPECT_EQ(Cash(), 0);
  Play(45);
  EXPECT_EQ(FirstRecord().ShipLocation, ShipLocation::Docked);
  Play(200);
  EXPECT_EQ(Cash(), 5);
  EXPECT_EQ(Remembered().StatisticsSavegame.SailedTimesLifetime, 1);
}

TEST_F(VoyageTest, ATripGoesOnInTheNextRun) {
  First().State.StartRoute();
  EXPECT_FALSE(FirstRecord().AssignedRouteSavegame.Collected) << "a crash now would lose the trip";
  Play(60);
  StartGame();
  EXPECT_TRUE(First().Route.InProgress().Value());
  Play(25);
  EXPECT_EQ(Cash(), 0);
  Play(15);
  EXPECT_EQ(Cash(), 5);
}

TEST_F(VoyageTest, ACancelledTripPaysNothing) {
  First().State.StartRoute();
  First().Route.Cancel();
  Play(120);
  EXPECT_EQ(Cash(), 0);
  EXPECT_EQ(FirstRecord().ShipLocation, ShipLocation::Docked);
  EXPECT_TRUE(FirstRecord().AssignedRouteSavegame.Collected);
}

TEST_F(VoyageTest, AnAutomatedShipSailsAgain) {
  FirstRecord().IsAutomated = true;
  StartGame();
  Play(300);
  EXPECT_EQ(Remembered().StatisticsSavegame.SailedTimesLifetime, 3);
}

TEST_F(VoyageTest, UpgradesCostWhatTheySay) {
  EXPECT_FALSE(First().Level.CanUpgrade().Value());
  EXPECT_THROW(First().Level.BuyUpgrade(), std::logic_error);
  SetCash(First().Level.UpgradeCost());
  EXPECT_TRUE(First().Level.CanUpgrade().Value());
  First().Level.BuyUpgrade();
  EXPECT_EQ(Cash(), 0);
  EXPECT_EQ(FirstRecord().Level, 2);
  EXPECT_FALSE(First().Level.CanUpgrade().Value());
}

TEST_F(VoyageTest, TripsEndWhileNobodyPlays) {
  struct Case {
    double left;
    std::int64_t away;
    bool automated;
    std::int64_t trips;
    double cash, leftAfter;
  };
  for (const Case& c : {Case{3, 1, false, 0, 0, 2},
                        {3, 3, false, 1, 5, 0},
                        {3, 3600, false, 400, 5, 0},
                        {3, 93, true, 11, 10, 6}}) {
    FirstRecord() = {"FirstShip", 1, 1, {c.left, false}, c.automated, ShipLocation::Sailing};
    StartGame();
    IdleSavegame& idle = Remembered().IdleSavegame = {};
    Get<IdleCashCalculationModel>().UpdateRewardsForSeconds(c.away);
    EXPECT_EQ(FirstRecord().AssignedRouteSavegame.SecondsLeft, c.leftAfter) << c.away;
    ASSERT_EQ(idle.UnclaimedIdleRoutes.size(), c.trips ? 1u : 0u) << c.away;
    if (c.trips == 0) continue;
    EXPECT_EQ(idle.UnclaimedIdleRoutes[0].RouteTimes, c.trips) << c.away;
    EXPECT_DOUBLE_EQ(idle.UnclaimedIdleRoutes[0].TotalCash, c.cash) << c.away;
  }
}

}  // namespace
}  // namespace varnholt
