#include "game/videos/cashship/InstantCashAdShipModel.h"
#include "game/videos/energyad/EnergyAdModel.h"
#include "tests/support/FleetGame.h"
#include "tests/support/VideosOnDemand.h"

namespace varnholt {
namespace {

using enum RewardedVideoResult;

// What comes now and then and costs a video.
class OfferedVideosTest : public FleetGame {
 protected:
  ~OfferedVideosTest() override { _offers.reset(); }
  void StartAnew() {
    _offers.reset();
    StartGame();
  }
  template <class T>
  T& Begin() {
    _offers = std::make_unique<Context>("Offers", _game.get());
    _offers->Instance<IAdService>(_ads);
    _offers->Single<PanelManagementService>();
    _offers->Single<VideoPlayer>();
    _offers->Single<VideoRewards>();
    _offers->Single<EnergyAdTexts>();
    _offers->Single<T>();
    _offers->Start();
    return _offers->Get<T>();
  }
  InstantCashAdShipModel& AwaitShip() {
    auto& ship = Begin<InstantCashAdShipModel>();
    ship.InstantCashAdShipIsArriving().Subscribe(_offers->Lifetime(), [this] { ++_arrivals; });
    return ship;
  }
  void Wait(int seconds) { Play(seconds * 10); }

  VideosOnDemand _ads;
  std::unique_ptr<Context> _offers;
  int _arrivals = 0;
};

TEST_F(OfferedVideosTest, TheGoldShipComesForAFleetThatEarnsAndWaitsForAVideo) {
  AwaitShip();
  Wait(200);
  EXPECT_EQ(_arrivals, 0) << "nothing is earned without the player";

  FirstRecord().IsAutomated = true;
  StartAnew();
  _ads.ready.Set(false);
  AwaitShip();
  Wait(125);
  EXPECT_EQ(_arrivals, 0);
  _ads.ready.Set(true);
  EXPECT_EQ(_arrivals, 1);
  Wait(200);
  EXPECT_EQ(_arrivals, 1) << "she is still there";
}

TEST_F(OfferedVideosTest, TheGoldShipPaysHalfAnHourButNeverLittle) {
  for (const int level : {1, 20}) {
    FirstRecord().IsAutomated = true;
    FirstRecord().Level = level;
    StartAnew();
    auto& ship = AwaitShip();
    SetCash(0);
    ship.PlayAd();
    _ads.End(Failed);
    EXPECT_EQ(Cash(), 0);
    ship.PlayAd();
    _ads.End(Finished);
    const double earned = Get<FleetProductionModel>().BaseProduction().Value() * 0.1 * 1800;
    EXPECT_EQ(earned < 500, level == 1);
    EXPECT_DOUBLE_EQ(Cash(), std::max(earned, 500.));
  }
}

TEST_F(OfferedVideosTest, EnergyIsOfferedNowAndThenToWhoNeedsIt) {
  auto& energy = Get<EnergyPersistence>();
  const EnergyConfig& config = Get<EnergyConfig>();
  auto& offer = Begin<EnergyAdModel>();
  energy.CheatSetAmount(config.MaxAmmoForAdToBeShown + 1);
  Wait(config.AdInterval + 1);
  EXPECT_FALSE(offer.ShouldShowAdPlacement().Value()) << "who has never fought needs none";

  Get<TutorialPersistence>().ShipBattlesTutorialComplete().Set(true);
  Wait(config.AdInterval + 1);
  EXPECT_FALSE(offer.ShouldShowAdPlacement().Value());
  energy.CheatSetAmount(config.MaxAmmoForAdToBeShown);
  EXPECT_TRUE(offer.ShouldShowAdPlacement().Value());

  offer.PlayAd();
  _ads.End(Finished);
  EXPECT_EQ(energy.Amount().Value(), config.MaxAmmoForAdToBeShown + config.AdEnergyAmount);
}

}  // namespace
}  // namespace varnholt
