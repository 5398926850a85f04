#include "game/fleet/shipyard/AvailableShipsModel.h"
#include "game/fleet/shipyard/ShipBlueprintPersistence.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

class AvailableShipsTest : public FleetGame {
 protected:
  const std::vector<std::int32_t>& Ships() {
    return Get<AvailableShipsModel>().AvailableShipsToBuild().Items();
  }
  const std::vector<std::int32_t>& Docks() {
    return Get<AvailableShipsModel>().DocksWithAvailableShipsToBuy().Items();
  }
  void SetParts(std::int32_t type, std::int32_t parts) {
    Get<ShipPartsPersistence>().GetShipParts(type).Set(parts);
  }
};

TEST_F(AvailableShipsTest, EnoughPartsAndAnEmptyDockMakeAShip) {
  auto& docks = Get<DocksPoolPersistence>();
  const std::int32_t cost = Get<ShipsData>().GetBuyCost(5);
  SetParts(5, cost - 1);
  EXPECT_THAT(Ships(), IsEmpty());
  SetParts(5, cost);
  EXPECT_THAT(Ships(), ElementsAre(5));
  EXPECT_THAT(Docks(), IsEmpty());
  docks.AddDock();  // small, as the first one
  docks.AddDock();  // of middle size
  for (const std::int32_t gift : {1, 2}) SetParts(gift, 0);
  EXPECT_THAT(Docks(), ElementsAre(1));
  First().ToInventory();
  EXPECT_THAT(Docks(), ElementsAre(1, 0));
  SetParts(2, 100);
  EXPECT_THAT(Ships(), ElementsAre(5, 2));
  EXPECT_THAT(Docks(), ElementsAre(1, 0, 2));
  SetParts(5, 0);
  EXPECT_THAT(Docks(), ElementsAre(2));

  StartGame();
  EXPECT_THAT(Ships(), ElementsAre(2));
  EXPECT_THAT(Docks(), ElementsAre(2));
}

TEST_F(AvailableShipsTest, ABlueprintIsLearntOnce) {
  auto& blueprints = Get<ShipBlueprintPersistence>();
  blueprints.AddBlueprint(7);
  blueprints.AddBlueprint(7);
  EXPECT_THAT(blueprints.UnlockedBlueprints().Items(), ElementsAre(1, 2, 7));
  EXPECT_THAT(Remembered().ShipBlueprintSavegame.UnlockedShipBlueprints, ElementsAre(1, 2, 7));
  EXPECT_EQ(_log.errors.size(), 1u);
}

TEST_F(AvailableShipsTest, ABlueprintOfANewerGameWaitsForIt) {
  auto& remembered = Remembered().ShipBlueprintSavegame.UnlockedShipBlueprints;
  remembered = {1, 987654, 2};
  StartGame();
  Get<ShipBlueprintPersistence>().AddBlueprint(7);
  EXPECT_THAT(Get<ShipBlueprintPersistence>().UnlockedBlueprints().Items(), ElementsAre(1, 2, 7));
  EXPECT_THAT(remembered, ElementsAre(1, 987654, 2, 7));
}

}  // namespace
}  // namespace varnholt
