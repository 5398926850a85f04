#include "game/daily/logbook/NextStepModel.h"
#include "game/fleet/IdleCashPerSecondProvider.h"
#include "game/fleet/shipyard/ShipyardShipModelPool.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

using Task = NextStep::Task;

class NextStepTest : public FleetGame {
 protected:
  NextStepTest() {
    _logbook.Single<NextDockModel::Surroundings>();
    _logbook.Single<NextDockModel>();
    _logbook.Single<NextStepModel::Surroundings>();
    _logbook.Single<NextStepModel>();
  }
  const NextStepModel& Steps() { return _logbook.Get<NextStepModel>(); }
  NextStep Step() { return *Steps().Now(); }
  const TutorialPersistence& Done() { return Get<TutorialPersistence>(); }
  void Build(std::int32_t type) {
    for (const auto& ship : Get<ShipyardShipModelPool>().ShipItemModels())
      if (ship->ShipType() == type) ship->BuyShip();
  }
  // What the line says, as soon as there is enough gold.
  void Follow(const NextStep& step) {
    ShipModel* ship = Pool().GetShipModel(step.ShipId);
    switch (step.What) {
      case Task::UpgradeShip:
      case Task::AutomateShip:
        if (!ship->Level.CanUpgrade().Value()) return;
        ship->Level.BuyUpgrade();
        if (ship->Level.Level().Value() == ShipsData::RouteAutomationUnlocksAtLevel)
          ship->ToggleIsAutomated();
        return;
      case Task::BuyDock:
        if (Get<DocksModelPool>().CanBuy().Value()) Get<DocksModelPool>().BuyDock();
        return;
      case Task::BuildShipyard:
        return Done().ShipyardBuilt().Set(true);
      case Task::BuildTavern:
        return Done().CaptainsBuildingOpenedAtLeastOnce().Set(true);
      case Task::BuildShip:
        return Build(step.ShipType);
      case Task::HireCaptain:
        return Get<CaptainsGatchaModel>().Buy();
      case Task::BuildTreasury:
        return Get<BoostCardsUnlockModel>().Build();
      case Task::AssignCaptain:
        return Get<CaptainAssignmentsPersistence>().AddAssignment(
            Get<CaptainsPool>().HiredCaptainModels()[0]->Id(), step.ShipId);
      case Task::SendShip:
      case Task::AwaitShip:
        return;
    }
  }

  Context _logbook{"Logbook", _game.get()};
};

TEST_F(NextStepTest, ANewPlayerIsLedOneThingAtATime) {
  EXPECT_EQ(Step().What, Task::SendShip);
  First().State.StartRoute();
  Done().FirstShipSentOnRouteOnce().Set(true);
  Play(45);
  EXPECT_EQ(Step().What, Task::AwaitShip);
  EXPECT_NEAR(Step().Progress, 0.5, 0.1);
  Play(50);
  Done().FirstShipReturnedOnce().Set(true);
  const NextStep upgrade = Step();
  EXPECT_EQ(upgrade.What, Task::UpgradeShip);
  EXPECT_FALSE(Steps().IsDone(upgrade));
  Follow(upgrade);
  EXPECT_TRUE(Steps().IsDone(upgrade));

  Get<DocksPoolPersistence>().AddDock();
  EXPECT_EQ(Step().What, Task::BuildShipyard);
  Done().ShipyardBuilt().Set(true);
  EXPECT_EQ(Step().What, Task::BuildShip);
  EXPECT_EQ(Step().ShipType, 1);
}

TEST_F(NextStepTest, TheFirstCaptainIsHiredAndGoesAboard) {
  Done().FirstShipSentOnRouteOnce().Set(true);
  Get<CaptainCashPersistence>().Add(Get<CaptainsGatchaModel>().Cost());
  for (const Task task : {Task::HireCaptain, Task::BuildTavern, Task::AssignCaptain}) {
    const NextStep step = Step();
    EXPECT_EQ(step.What, task);
    Follow(step);
    EXPECT_TRUE(Steps().IsDone(step));
  }
  EXPECT_EQ(Step().What, Task::UpgradeShip);
}

// Gold that is there for a dock isn't advised away.
TEST_F(NextStepTest, WhoHasSavedForADockIsSentThere) {
  Done().FirstShipSentOnRouteOnce().Set(true);
  Done().FirstShipReturnedOnce().Set(true);
  Get<CashPersistence>().Add(1e6);
  First().Level.BuyUpgrade();
  EXPECT_EQ(Step().What, Task::BuyDock);
  const NextStep dock = Step();
  Follow(dock);
  EXPECT_TRUE(Steps().IsDone(dock));
}

TEST_F(NextStepTest, OnceTheMissionsLeadItHelpsWhileAShipWaitsForTheHand) {
  Done().FirstShipSentOnRouteOnce().Set(true);
  Done().FirstShipReturnedOnce().Set(true);
  Done().ShipBattlesTutorialComplete().Set(true);
  Get<CashPersistence>().Add(1e6);
  while (First().Level.Level().Value() < ShipsData::RouteAutomationUnlocksAtLevel) First().Level.BuyUpgrade();
  const NextStep sailAlone = Step();
  EXPECT_EQ(sailAlone.What, Task::AutomateShip);
  EXPECT_FALSE(Steps().IsDone(sailAlone));
  First().ToggleIsAutomated();
  EXPECT_TRUE(Steps().IsDone(sailAlone));
  EXPECT_FALSE(Steps().Now()) << "now the missions lead";

  Done().ShipyardBuilt().Set(true);
  Get<DocksPoolPersistence>().AddDock();
  Get<ShipPartsPersistence>().GetShipParts(First().ShipType()).Set(100);
  EXPECT_EQ(Step().What, Task::BuildShip) << "no dock stays empty";
}

// Without battles there are ships for four docks.
TEST_F(NextStepTest, WhoFollowsIsRichAfterAnHour) {
  Done().FirstShipSentOnRouteOnce().Set(true);
  Done().FirstShipReturnedOnce().Set(true);
  for (int second = 0; second < 3600; ++second) {
    for (const auto& ship : Pool().ShipModels())
      if (second % 3 == 0) ship->State.StartRoute();
    Follow(Step());
    if (second == 900) {
      EXPECT_EQ(Get<DocksModelPool>().Count().Value(), 4);
    }
    Play(10);
  }
  EXPECT_GT(Get<IdleCashPerSecondProvider>().IdleCashPerSecond().Value(), 100);
  for (const auto& dock : Get<DocksPoolPersistence>().DocksPool()) EXPECT_FALSE(dock->IsFree());
}

}  // namespace
}  // namespace varnholt
