#include "game/analytics/Diary.h"
#include "game/analytics/IAnalyticsLogger.h"
#include "game/docks/DocksModelPool.h"
#include "game/shipyard/ShipyardShipModelPool.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

using testing::Contains;
using testing::ElementsAre;
using testing::IsEmpty;

// The game reports while it is played; nobody looks at it.
class DiaryTest : public FleetGame {
 protected:
  std::vector<std::string> New() { return Get<Diary>().TakeNew(); }
  IAnalyticsLogger& Reports() { return Get<IAnalyticsLogger>(); }
};

TEST_F(DiaryTest, TellsOfFirstStepsDocksAndShips) {
  EXPECT_THAT(New(), IsEmpty());
  Get<TutorialPersistence>().ShipyardBuilt().Set(true);
  EXPECT_THAT(New(), ElementsAre(R"(ProgressionMilestone {"ProgressionMilestone":"TutorialStepCompleted",)"
                                 R"("Context":{"MilestoneId":"ShipyardBuilt"}})"));

  SetCash(1e9);
  Get<DocksModelPool>().BuyDock();
  EXPECT_THAT(New(), ElementsAre(R"(ProgressionMilestone {"ProgressionMilestone":"DockBought",)"
                                 R"("Context":{"DockId":"2"}})"));

  Get<ShipPartsPersistence>().GetShipParts(1).Set(100);
  Get<ShipyardShipModelPool>().ShipItemModels()[0]->BuyShip();
  EXPECT_THAT(New(), Contains(R"(EconomyTransaction {"Received":[{"Amount":1.0,"Type":"Ship",)"
                              R"("Context":{"Type":"Skiff"}}],"Spent":[{"Amount":10.0,"Type":)"
                              R"("Blueprint","Context":{"Type":"Skiff"}}],"Source":"BuyShip",)"
                              R"("SourceContext":null})"));

  StartGame();
  EXPECT_THAT(New(), IsEmpty()) << "what a savegame remembers has been told";
}

}  // namespace
}  // namespace varnholt
