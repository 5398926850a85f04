#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "engine/storage/Assets.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/docks/DocksModelPool.h"
#include "game/fleet/ShipsPoolPersistence.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

struct Notes final : IMVPLogger {
  void Log(LogLevel level, const std::string& message, const Exception& error) override {
    if (level == LogLevel::Error && error.Message() == message) errors.push_back(message);
  }
  std::vector<std::string> errors;
};

// The docks with their real prices and sizes.
class DocksTest : public testing::Test {
 protected:
  struct Running {
    explicit Running(DocksTest& t)
        : statistics(life, t._statistics),
          cash(life, t._cash, statistics, t._log),
          docks(life, t._docks, t._ships, t._data, t._log),
          pool(life, docks, cash, t._data),
          ships(life, t._ships, docks, t._shipsData, t._scheduler, t._log) {}
    Disposer life;
    StatisticsPersistence statistics;
    CashPersistence cash;
    DocksPoolPersistence docks;
    DocksModelPool pool;
    ShipsPoolPersistence ships;
  };
  DocksTest() {
    _ships.ShipSavegames = {{"First", 1, 1, {}, false, ShipLocation::Docked}};
    _docks.DockSavegames = {{1, "First"}};
    StartGame();
  }
  void StartGame() {
    _game.reset();
    _game = std::make_unique<Running>(*this);
  }
  void Buy() {
    _game->cash.Add(Pool().DockPrice().Value() - _cash.Amount);
    Pool().BuyDock();
  }
  DocksModelPool& Pool() { return _game->pool; }
  DocksPoolPersistence& Docks() { return _game->docks; }
  const std::vector<SizeType>& Free() { return Pool().CurrentAvailableDocksTypes().Value(); }

  DocksData _data{ImportEntityProvider(Assets().Folder("tables"))};
  ShipsData _shipsData{ImportEntityProvider(Assets().Folder("tables"))};
  Scheduler _scheduler{[] { return DateTime::Parse("2026-03-01T09:00:00Z"); }};
  Notes _log;
  ShipsPoolSavegame _ships;
  DocksPoolSavegame _docks;
  CashSavegame _cash;
  StatisticsSavegame _statistics;
  std::unique_ptr<Running> _game;
};

TEST_F(DocksTest, ADockCostsWhatItsSignSays) {
  const double price = Pool().DockPrice().Value();
  EXPECT_EQ(price, _data.GetBuyCost(1));
  _game->cash.Add(price - 1);
  EXPECT_FALSE(Pool().CanBuy().Value());
  EXPECT_THROW(Pool().BuyDock(), std::logic_error);
  EXPECT_EQ(_cash.Amount, price - 1);
  EXPECT_EQ(_docks.DockSavegames.size(), 1u);

  _game->cash.Add(1);
  EXPECT_TRUE(Pool().CanBuy().Value());
  Pool().BuyDock();
  EXPECT_EQ(_cash.Amount, 0);
  EXPECT_EQ(_statistics.GoldSpentLifetime, price);
  EXPECT_EQ(Pool().Count().Value(), 2);
  EXPECT_EQ(Pool().DockPrice().Value(), _data.GetBuyCost(2));
  EXPECT_FALSE(Pool().CanBuy().Value());

  StartGame();
  EXPECT_EQ(Pool().Count().Value(), 2) << "a bought dock is remembered";
}

TEST_F(DocksTest, AShipTakesTheFirstFreeDockOfItsSize) {
  EXPECT_THAT(Free(), IsEmpty());
  EXPECT_THROW(Docks().GetFirstAvailableDockFor(SizeType::S), std::logic_error);
  for (int i = 0; i < 3; ++i) Buy();
  EXPECT_THAT(Free(), ElementsAre(SizeType::S, SizeType::M, SizeType::M));

  DockPersistence& dock = Docks().GetFirstAvailableDockFor(SizeType::M);
  EXPECT_EQ(dock.DockIndex(), 2);
  dock.DockedShipId().Set("Second");
  EXPECT_EQ(Docks().GetDockIndex("Second"), 2);
  EXPECT_EQ(std::next(_docks.DockSavegames.begin(), 2)->DockedShipId, "Second");
  EXPECT_THAT(Free(), ElementsAre(SizeType::S, SizeType::M));
  EXPECT_EQ(Docks().GetFirstAvailableDockFor(SizeType::M).DockIndex(), 3);

  Docks().GetDockPersistence(0).DockedShipId().Set("");
  EXPECT_THAT(Free(), ElementsAre(SizeType::S, SizeType::M, SizeType::S));
  EXPECT_EQ(Docks().GetFirstAvailableDockFor(SizeType::S).DockIndex(), 0);
  EXPECT_THROW(Docks().GetDockIndex("First"), std::logic_error);
  EXPECT_THROW(Docks().GetDockPersistence(4), std::out_of_range);
}

TEST_F(DocksTest, ADockWhoseShipIsGoneIsFreeAgain) {
  _docks.DockSavegames = {{1, "First"}, {2, "Sunk"}, {1, ""}};
  StartGame();
  EXPECT_THAT(_log.errors, ElementsAre("Non-Existent ship assigned to dock fail safe"));
  EXPECT_EQ(std::next(_docks.DockSavegames.begin())->DockedShipId, "");
  EXPECT_THAT(Free(), ElementsAre(SizeType::M, SizeType::S));
  EXPECT_EQ(Docks().GetDockIndex("First"), 0);
}

TEST_F(DocksTest, NewShipsGoWhereTheyAreSent) {
  ShipsPoolPersistence& ships = _game->ships;
  EXPECT_THROW(ships.AddShip(1, ShipDeliveryLocation::Dock), std::logic_error);
  EXPECT_EQ(_ships.ShipSavegames.size(), 1u) << "no dock, no ship";
  Buy();
  ShipPersistence& stored = ships.AddShip(1, ShipDeliveryLocation::Inventory);
  EXPECT_THAT(Free(), ElementsAre(SizeType::S));
  ShipPersistence& docked = ships.AddShip(1, ShipDeliveryLocation::Dock);
  EXPECT_THAT(Free(), IsEmpty());
  EXPECT_EQ(Docks().GetDockIndex(docked.Id()), 1);
  EXPECT_NE(stored.Id(), docked.Id());

  ships.DeletePersistence(stored);
  stored.Level().Set(7);  // who still holds it does no harm
  EXPECT_EQ(ships.ShipsCount().Value(), 2);
  const std::string id = docked.Id();
  StartGame();
  EXPECT_EQ(_game->ships.ShipsCount().Value(), 2);
  ASSERT_TRUE(_game->ships.GetShipPersistence(id));
  EXPECT_EQ(_game->ships.GetShipPersistence(id)->ShipLocation().Value(), ShipLocation::Docked);
}

TEST_F(DocksTest, TheIslandHasRoomForSoMany) {
  while (!Pool().MaxDocks().Value()) Buy();
  EXPECT_EQ(Pool().Count().Value(), _data.GetMaxDocks());
  EXPECT_EQ(Pool().DockPrice().Value(), _data.GetBuyCost(_data.GetMaxDocks() - 1));
  _game->cash.Add(Pool().DockPrice().Value());
  EXPECT_FALSE(Pool().CanBuy().Value());
  EXPECT_THROW(Pool().BuyDock(), std::logic_error);
}

}  // namespace
}  // namespace varnholt
