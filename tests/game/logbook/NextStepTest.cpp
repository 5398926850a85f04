#include "game/logbook/NextStepModel.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

using Task = NextStep::Task;

// Leads a new player through everything, one thing at a time.
TEST_F(FleetGame, TheLogbookNamesTheNextStep) {
  Context logbook("Logbook", _game.get());
  logbook.Single<NextStepModel>();
  const auto& done = logbook.Get<TutorialPersistence>();
  const auto step = [&] { return *logbook.Get<NextStepModel>().Now(); };
  const auto reach = [this](std::int32_t level) {
    while (First().Level.Level().Value() < level) {
      SetCash(First().Level.UpgradeCost());
      First().Level.BuyUpgrade();
    }
  };

  EXPECT_EQ(step().What, Task::SendShip);
  done.FirstShipSentOnRouteOnce().Set(true);
  EXPECT_EQ(step().What, Task::UpgradeShip);
  reach(2);
  SetCash(Get<DocksModelPool>().DockPrice().Value() / 4);
  EXPECT_EQ(step().What, Task::BuyDock);
  EXPECT_NEAR(step().Progress, 0.25, 0.01);

  SetCash(Get<DocksModelPool>().DockPrice().Value());
  const NextStep buyDock = step();
  EXPECT_FALSE(logbook.Get<NextStepModel>().IsDone(buyDock));
  Get<DocksModelPool>().BuyDock();
  EXPECT_TRUE(logbook.Get<NextStepModel>().IsDone(buyDock));
  EXPECT_EQ(step().What, Task::BuildShipyard);
  done.ShipyardBuilt().Set(true);
  EXPECT_EQ(step().What, Task::AutomateShip) << "there are no parts for another ship yet";
  Get<ShipPartsPersistence>().GetShipParts(1).Set(1000);
  EXPECT_EQ(step().What, Task::BuildShip);
  EXPECT_EQ(step().ShipType, 1);
  Get<ShipPartsPersistence>().GetShipParts(1).Set(0);

  reach(10);
  EXPECT_NEAR(step().Progress, 0.5, 0.01);
  SetCash(Get<DocksModelPool>().DockPrice().Value());
  EXPECT_EQ(step().What, Task::BuyDock) << "it can be had right now";
  reach(20);
  EXPECT_EQ(step().What, Task::BuyDock);
  First().Sell();
  EXPECT_EQ(step().What, Task::BuildShip) << "its parts are there";
}

}  // namespace
}  // namespace varnholt
