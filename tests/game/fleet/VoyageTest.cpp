#include <numeric>

#include "game/idle/IdleCashCalculationModel.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

// The first ship with its real values: a trip takes 9 seconds and pays 5.
class VoyageTest : public FleetGame {};

// Nine seconds after it set sail, the ship has paid: whatever happened meanwhile, and only once.
TEST_F(VoyageTest, ATripPaysItsCargoOnce) {
  const auto hour = TimeSpan::FromSeconds(3600);
  const std::pair<const char*, std::function<void()>> cases[] = {
      {"nothing", [] {}},
      {"another tap", [this] { First().State.StartRoute(); }},
      {"a moment in the background", [this] { Sleep(1); }},
      {"the background until after its end", [this] { Sleep(30); }},
      {"the next run", [this] { StartGame(); }},
      {"the clock is set back", [this, hour] { _now = _now - hour; }},
      {"the clock is set back in the background",
       [this] {
         Sleep(1);
         Sleep(-3600);
       }},
      {"the clock is set forward", [this, hour] { _now = _now + hour; }},
  };
  for (const auto& [name, meanwhile] : cases) {
    SCOPED_TRACE(name);
    NewGame();
    First().State.StartRoute();
    EXPECT_FALSE(FirstRecord().AssignedRouteSavegame.Collected) << "a crash now would lose the trip";
    Play(50);
    EXPECT_EQ(FirstRecord().ShipLocation, ShipLocation::Sailing);
    EXPECT_EQ(Cash(), 0);
    meanwhile();
    Play(48);
    EXPECT_EQ(FirstRecord().ShipLocation, ShipLocation::Docked);
    Play(200);
    EXPECT_EQ(Cash(), 5);
  }
}

TEST_F(VoyageTest, ACancelledTripPaysNothing) {
  First().State.StartRoute();
  First().Route.Cancel();
  Play(120);
  StartGame();
  Play(120);
  EXPECT_EQ(Cash(), 0);
  EXPECT_EQ(FirstRecord().ShipLocation, ShipLocation::Docked);
  EXPECT_TRUE(FirstRecord().AssignedRouteSavegame.Collected);
}

TEST_F(VoyageTest, AnAutomatedShipSailsAgain) {
  First().ToggleIsAutomated();
  Play(300);
  EXPECT_EQ(Remembered().StatisticsSavegame.SailedTimesLifetime, 3);
  First().ToggleIsAutomated();
  Play(300);
  EXPECT_EQ(Remembered().StatisticsSavegame.SailedTimesLifetime, 4) << "it comes home and stays";
}

TEST_F(VoyageTest, TheBoostAtArrivalCounts) {
  First().State.StartRoute();
  Play(80);
  Get<BoostPersistence>().AddBoostTime(3, 2);
  Play(15);
  EXPECT_EQ(Cash(), 10);
  First().State.StartRoute();
  Play(95);
  EXPECT_EQ(Cash(), 15);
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
    std::int64_t paid, passed;
    bool automated;
    std::int64_t trips;
    double cash, leftAfter;
  };
  for (const Case& c : {Case{3, 1, 1, false, 0, 0, 2},
                        {3, 3, 3, false, 1, 5, 0},
                        {3, 3600, 3600, false, 400, 5, 0},
                        {3, 95, 95, true, 11, 10, 7},
                        {3, 30, 95, true, 4, 6.5, 7}}) {
    FirstRecord() = {"FirstShip", 1, 1, {c.left, false}, c.automated, ShipLocation::Sailing};
    StartGame();
    IdleSavegame& idle = Remembered().IdleSavegame = {};
    Get<IdleCashCalculationModel>().UpdateRewardsForSeconds(c.paid, c.passed);
    EXPECT_EQ(FirstRecord().AssignedRouteSavegame.SecondsLeft, c.leftAfter) << c.paid;
    ASSERT_EQ(idle.UnclaimedIdleRoutes.size(), c.trips ? 1u : 0u) << c.paid;
    if (c.trips == 0) continue;
    EXPECT_EQ(idle.UnclaimedIdleRoutes[0].RouteTimes, c.trips) << c.paid;
    EXPECT_DOUBLE_EQ(idle.UnclaimedIdleRoutes[0].TotalCash, c.cash) << c.paid;
  }
}

// Away, the first trip pays in full and the others a tenth of what they would have paid the player.
// Afterwards the ship is where she would have been.
TEST_F(VoyageTest, AnAbsencePaysATenthOfPlaying) {
  struct Case {
    int tenthsBefore;
    std::int64_t boost;  // seconds
  };
  for (const Case& c : {Case{2, 0}, {2, 3000}, {5000, 80}, {5000, 3000}}) {
    std::vector<double> trips;
    double left = 0;
    for (const bool away : {false, true}) {
      NewGame();
      FirstRecord().ShipType = 4;  // almost ten minutes at sea
      StartGame();
      Get<CaptainsPool>().GetCaptain(1).AddCards(4);
      Get<CaptainAssignmentsPersistence>().AddAssignment(1, First().Id());
      First().ToggleIsAutomated();
      Play(c.tenthsBefore);
      if (c.boost) Get<BoostPersistence>().AddBoostTime(c.boost, 2);
      constexpr int kSeconds = 7190;
      if (away) {
        Sleep(kSeconds);
        double expected = trips[0];
        for (std::size_t i = 1; i < trips.size(); ++i) expected += trips[i] * 0.1;
        Get<IdleCashModel>().GiveIdleCash();
        EXPECT_NEAR(Cash(), expected, 1e-9 * expected);
        // Who stays loses a moment in port each time.
        EXPECT_NEAR(First().Route.RemainingSeconds().Value(), left, 0.4 * static_cast<double>(trips.size()));
      } else {
        First().Route.DisplayCashCollected().Subscribe(_game->Lifetime(), [&] {
          trips.push_back(Cash() - std::accumulate(trips.begin(), trips.end(), 0.));
        });
        Play(kSeconds * 10);
        left = First().Route.RemainingSeconds().Value();
        EXPECT_DOUBLE_EQ(trips.front(), trips.back() * (c.boost ? 2 : 1));
      }
    }
  }
}

}  // namespace
}  // namespace varnholt
