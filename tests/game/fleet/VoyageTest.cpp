#include <gtest/gtest.h>

#include "base/app/ReactiveDispatcher.h"
#include "base/logging/Logger.h"
#include "base/reactive/Disposer.h"
#include "engine/storage/Assets.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/fleet/IdleCashCalculationModel.h"
#include "game/fleet/ShipModel.h"

namespace varnholt {
namespace {

// The first ship with its real values: a trip takes 9 seconds and pays 5.
class VoyageTest : public testing::Test {
 protected:
  struct Running {
    Running(Scheduler& scheduler, ReactiveDispatcher& dispatcher, const ShipsData& data, VoyageTest& t)
        : statistics(life, t._statistics),
          cash(life, t._cash, statistics, t._log),
          docks(life, t._docks, t._ships, t._docksData, t._log),
          ships(life, t._ships, docks, data, scheduler, t._log),
          ship(*ships.ShipPool()[0], life, data, cash, statistics, scheduler, dispatcher) {}
    Disposer life;
    StatisticsPersistence statistics;
    CashPersistence cash;
    DocksPoolPersistence docks;
    ShipsPoolPersistence ships;
    ShipModel ship;
  };
  VoyageTest() {
    _ships.ShipSavegames = {{"First", 1, 1, {}, false, ShipLocation::Docked}};
    _docks.DockSavegames = {{1, "First"}};
    StartGame();
  }
  void StartGame() {
    _game.reset();
    _game = std::make_unique<Running>(_scheduler, _dispatcher, _data, *this);
  }
  void Play(int tenths) {
    while (tenths-- > 0) {
      _now = _now + TimeSpan::FromMilliseconds(100);
      _scheduler.RunFrame(0.1);
    }
  }
  ShipSavegame& Record() { return _ships.ShipSavegames.front(); }
  ShipModel& Ship() { return _game->ship; }

  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
  Scheduler _scheduler{[this] { return _now; }};
  ReactiveDispatcher _dispatcher;
  Logger _log;
  ShipsData _data{ImportEntityProvider(Assets().Folder("tables"))};
  DocksData _docksData{ImportEntityProvider(Assets().Folder("tables"))};
  ShipsPoolSavegame _ships;
  DocksPoolSavegame _docks;
  CashSavegame _cash;
  StatisticsSavegame _statistics;
  std::unique_ptr<Running> _game;
};

TEST_F(VoyageTest, ATripPaysItsCargoOnce) {
  Ship().State.StartRoute();
  Play(50);
  Ship().State.StartRoute();  // a tap on a ship at sea
  EXPECT_EQ(Record().ShipLocation, ShipLocation::Sailing);
  EXPECT_EQ(_cash.Amount, 0);
  Play(45);
  EXPECT_EQ(Record().ShipLocation, ShipLocation::Docked);
  Play(200);
  EXPECT_EQ(_cash.Amount, 5);
  EXPECT_EQ(_statistics.SailedTimesLifetime, 1);
}

TEST_F(VoyageTest, ATripGoesOnInTheNextRun) {
  Ship().State.StartRoute();
  EXPECT_FALSE(Record().AssignedRouteSavegame.Collected) << "a crash now would lose the trip";
  Play(60);
  StartGame();
  EXPECT_TRUE(Ship().Route.InProgress().Value());
  Play(25);
  EXPECT_EQ(_cash.Amount, 0);
  Play(15);
  EXPECT_EQ(_cash.Amount, 5);
}

TEST_F(VoyageTest, ACancelledTripPaysNothing) {
  Ship().State.StartRoute();
  Ship().Route.Cancel();
  Play(120);
  EXPECT_EQ(_cash.Amount, 0);
  EXPECT_EQ(Record().ShipLocation, ShipLocation::Docked);
  EXPECT_TRUE(Record().AssignedRouteSavegame.Collected);
}

TEST_F(VoyageTest, AnAutomatedShipSailsAgain) {
  Record().IsAutomated = true;
  StartGame();
  Play(300);
  EXPECT_EQ(_statistics.SailedTimesLifetime, 3);
}

TEST_F(VoyageTest, UpgradesCostWhatTheySay) {
  EXPECT_FALSE(Ship().Level.CanUpgrade().Value());
  EXPECT_THROW(Ship().Level.BuyUpgrade(), std::logic_error);
  _game->cash.Add(Ship().Level.UpgradeCost());
  EXPECT_TRUE(Ship().Level.CanUpgrade().Value());
  Ship().Level.BuyUpgrade();
  EXPECT_EQ(_cash.Amount, 0);
  EXPECT_EQ(Record().Level, 2);
  EXPECT_FALSE(Ship().Level.CanUpgrade().Value());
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
    Record() = {"First", 1, 1, {c.left, false}, c.automated, ShipLocation::Sailing};
    StartGame();
    IdleSavegame idle;
    IdleCashCalculationModel(_game->ships, _data, idle).UpdateRewardsForSeconds(c.away);
    EXPECT_EQ(Record().AssignedRouteSavegame.SecondsLeft, c.leftAfter) << c.away;
    ASSERT_EQ(idle.UnclaimedIdleRoutes.size(), c.trips ? 1u : 0u) << c.away;
    if (c.trips == 0) continue;
    EXPECT_EQ(idle.UnclaimedIdleRoutes[0].RouteTimes, c.trips) << c.away;
    EXPECT_DOUBLE_EQ(idle.UnclaimedIdleRoutes[0].TotalCash, c.cash) << c.away;
  }
}

}  // namespace
}  // namespace varnholt
