#include "game/fleet/FleetProductionModel.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

class FleetProductionTest : public FleetGame {
 protected:
  double Base() { return Get<FleetProductionModel>().BaseProduction().Value(); }
};

// Whatever changes what the fleet earns is heard at once.
TEST_F(FleetProductionTest, TheFleetEarnsWhatItsAutomatedShipsBringHome) {
  EXPECT_EQ(Base(), 0) << "nobody sends the first ship";
  First().ToggleIsAutomated();
  EXPECT_DOUBLE_EQ(Base(), 5. / 9);
  Play(20);
  EXPECT_EQ(First().Location().Value(), ShipLocation::Sailing);
  EXPECT_DOUBLE_EQ(Base(), 5. / 9);
  SetCash(First().Level.UpgradeCost());
  First().Level.BuyUpgrade();
  EXPECT_DOUBLE_EQ(Base(), 10. / 9);

  auto& ships = Get<ShipsPoolPersistence>();
  ships.AddShip(1, ShipDeliveryLocation::Inventory).IsAutomated().Set(true);
  EXPECT_DOUBLE_EQ(Base(), 10. / 9) << "a stored ship earns nothing";
  Get<DocksPoolPersistence>().AddDock();
  Pool().ShipModels()[1]->ToDock();
  EXPECT_DOUBLE_EQ(Base(), 15. / 9);

  CaptainModel& cargo = Get<CaptainsPool>().GetCaptain(1);
  ASSERT_EQ(cargo.CaptainAbilityType(), CaptainAbilityType::MapAbilityCapacityIncrease);
  cargo.AddCards(1);
  const double one = cargo.AbilityValue().Value();
  Get<CaptainAssignmentsPersistence>().AddAssignment(1, First().Id());
  EXPECT_DOUBLE_EQ(Base(), (10 * one + 5) / 9);
  cargo.AddCards(3);
  EXPECT_GT(cargo.AbilityValue().Value(), one);
  EXPECT_DOUBLE_EQ(Base(), (10 * cargo.AbilityValue().Value() + 5) / 9);

  Get<BoostPersistence>().AddBoostTime(10, 2);
  EXPECT_DOUBLE_EQ(Get<FleetProductionModel>().Production().Value(), Base() * 2);
  Play(150);
  EXPECT_DOUBLE_EQ(Get<FleetProductionModel>().Production().Value(), Base());

  First().Sell();
  EXPECT_DOUBLE_EQ(Base(), 5. / 9);
}

}  // namespace
}  // namespace varnholt
