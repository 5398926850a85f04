#include "game/harbour/DockPool.h"
#include "game/harbour/DockTutorialModel.h"
#include "tests/support/FleetGame.h"
#include "tests/support/VideosOnDemand.h"

namespace varnholt {
namespace {

using testing::ElementsAre;

class DockModelTest : public FleetGame {
 protected:
  DockModelTest() {
    _docks.Single<ShipyardPanelTrigger>();
    _docks.Single<ShipPanelModel>();
    _docks.Instance<IAdService>(_videos);
    _docks.Instance<DockConfig>(_config);
    _docks.Single<DockModel::Surroundings>();
    _docks.Makes<DockModel>();
    _docks.Single<DockPool>();
    _docks.Single<DockTutorialModel>();
    _docks.Start();
    Tell<ShipyardPanelTrigger>().FocusTrigger().Subscribe(_life,
                                                          [this] { _asked.push_back("the building"); });
    Tell<ShipyardPanelTrigger>().OpenShipyardInSize().Subscribe(_life, [this](const auto& request) {
      _asked.push_back("the shipyard, size " + std::to_string(static_cast<int>(request.SizeType)));
    });
    Tell<ShipPanelModel>().ShipPanelTrigger().Subscribe(
        _life, [this](const auto& request) { _asked.push_back(request.ShipId); });
  }
  template <class T>
  T& Tell() {
    return _docks.Get<T>();
  }
  DockModel& Dock(std::int32_t index) { return Tell<DockPool>()[index]; }
  void Buy(std::int32_t index) {
    SetCash(Dock(index).GetBuyCost());
    Dock(index).DockInteraction();
  }

  VideosOnDemand _videos;
  DockConfig _config{99};
  Context _docks{"Docks", _game.get()};
  Disposer _life;
  std::vector<std::string> _asked;
};

TEST_F(DockModelTest, OneDockAfterTheOtherIsForSale) {
  const struct {
    std::int32_t owned, dock;
    double missing;  // gold
    bool bought, next, canBuy;
  } cases[] = {
      {1, 0, 0, true, false, false},  // the first one is the player's from the start
      {1, 1, 1, false, true, false},   {1, 1, 0, false, true, true},
      {1, 2, 0, false, false, false},  // it has to wait, however much gold there is
      {2, 1, 0, true, false, false},   {2, 2, 0, false, true, true},
      {16, 15, 0, true, false, false},
  };
  for (const auto& c : cases) {
    while (Get<DocksModelPool>().Count().Value() < c.owned) Get<DocksPoolPersistence>().AddDock();
    SetCash(Dock(c.dock).GetBuyCost() - c.missing);
    SCOPED_TRACE(testing::Message() << "dock " << c.dock << " of a player with " << c.owned);
    EXPECT_EQ(Dock(c.dock).IsBought().Value(), c.bought);
    EXPECT_EQ(Dock(c.dock).IsNextDockToBuy().Value(), c.next);
    EXPECT_EQ(Dock(c.dock).CanBuy().Value(), c.canBuy);
  }
}

TEST_F(DockModelTest, ATapDoesWhatTheDockIsGoodFor) {
  int rewards = 0;
  Dock(1).ShowBoughtReward().Subscribe(_life, [&] { ++rewards; });
  SetCash(Dock(1).GetBuyCost() - 1);
  Dock(1).DockInteraction();
  EXPECT_EQ(rewards, 0);
  EXPECT_FALSE(Dock(1).IsBought().Value());
  Buy(1);
  EXPECT_EQ(rewards, 1);
  EXPECT_EQ(Cash(), 0);

  Dock(0).DockInteraction();
  Dock(1).DockInteraction();
  EXPECT_THAT(_asked, ElementsAre("FirstShip", "the building")) << "nobody has built the shipyard yet";
  _asked.clear();
  Tell<TutorialPersistence>().ShipyardBuilt().Set(true);
  Dock(1).DockInteraction();
  Buy(2);
  Dock(2).DockInteraction();
  EXPECT_THAT(_asked,
              ElementsAre("the building", "the shipyard, size 1", "the building", "the shipyard, size 2"));
}

TEST_F(DockModelTest, ADockMayAskForAVideoFirst) {
  _config.ForcedAdStartsOnDockPosition = 2;
  Buy(1);
  EXPECT_TRUE(Dock(1).IsBought().Value());
  for (const auto how : {RewardedVideoResult::Finished, RewardedVideoResult::Failed}) {
    const std::int32_t next = Get<DocksModelPool>().Count().Value();
    Buy(next);
    EXPECT_FALSE(Dock(next).IsBought().Value()) << "who leaves the video keeps the gold";
    EXPECT_EQ(_videos.asked, RewardedVideoPlacement::ForcedDockAd);
    _videos.End(how);
    EXPECT_TRUE(Dock(next).IsBought().Value());
    EXPECT_EQ(Cash(), 0);
  }
  const std::int32_t next = Get<DocksModelPool>().Count().Value();
  SetCash(1e12);
  Dock(next).DockInteraction();
  const auto secondFinger = _videos.onResult;
  _videos.End(RewardedVideoResult::Finished);
  secondFinger(RewardedVideoResult::Finished);
  EXPECT_EQ(Get<DocksModelPool>().Count().Value(), next + 1) << "two videos for one dock buy no other";
}

TEST_F(DockModelTest, ADockKnowsItsShipAndWhichItCouldHave) {
  EXPECT_EQ(Dock(0).DockedShip().Value(), "FirstShip");
  First().ToInventory();
  EXPECT_EQ(Dock(0).DockedShip().Value(), "");
  First().ToDock();
  EXPECT_EQ(Dock(0).DockedShip().Value(), "FirstShip");

  Get<ShipPartsPersistence>().GetShipParts(1).Set(1000);
  EXPECT_FALSE(Dock(1).NotificationAvailable().Value());
  Buy(1);
  EXPECT_TRUE(Dock(1).NotificationAvailable().Value());
  EXPECT_FALSE(Dock(0).NotificationAvailable().Value());
}

TEST_F(DockModelTest, AnArrowShowsTheFirstDockThatCanBePaid) {
  const auto& shown = Tell<DockTutorialModel>().ShouldShowTutorialArrowOnDock();
  EXPECT_FALSE(shown.Value());
  SetCash(Dock(1).GetBuyCost());
  EXPECT_TRUE(shown.Value());
  Buy(1);
  SetCash(1e9);
  EXPECT_FALSE(shown.Value());
  EXPECT_TRUE(Tell<TutorialPersistence>().FirstDockBought().Value());
}

}  // namespace
}  // namespace varnholt
