#include <gtest/gtest.h>

#include "base/app/ReactiveDispatcher.h"
#include "base/logging/Logger.h"
#include "game/videos/consecutiveads/ConsecutiveAdModel.h"
#include "tests/support/AnalyticsLogger.h"
#include "tests/support/VideosOnDemand.h"

namespace varnholt {
namespace {

class ConsecutiveAdTest : public testing::Test {
 protected:
  ConsecutiveAdTest() {
    _savegame.LastRewardCountReset.SetTime(_now.LocalDate());
    Start();
  }
  void Start() {
    _model.reset();
    _life = std::make_unique<Disposer>();
    _today = std::make_unique<ConsecutiveAdPersistence>(*_life, _savegame, _clock);
    _around = std::make_unique<ConsecutiveAdModel::Surroundings>(
        ConsecutiveAdModel::Surroundings{_config, *_today, _ads, _gems, _particles, _diary, _clock});
    _model = std::make_unique<ConsecutiveAdModel>(*_life, *_around);
    _model->Initialize();
  }
  void Watch(int videos) {
    while (videos-- > 0) _ads.processed.OnNext(RewardedVideoPlacement::EnergyAd);
  }
  std::string State() {  // videos of the day, gifts, gems
    return std::to_string(_model->AdsWatchedInTimeFrame().Value()) + " " +
           std::to_string(_savegame.RewardCountClaimedInTimeFrame) + " " + LogText(_purse.Amount) +
           (_model->Claimable().Value() ? " a gift waits" : "");
  }
  void PassMidnight() {
    _now = _now + TimeSpan::FromDays(1);
    for (int frame = 0; frame < 30; ++frame) _scheduler.RunFrame(0.1);
  }

  const ConsecutiveAdConfig _config{{{3, 10}, {1, 5}, {6, 25}}};
  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
  Scheduler _scheduler{[this] { return _now; }};
  ReactiveDispatcher _dispatcher;
  VideosOnDemand _ads;
  Logger _log;
  AnalyticsLogger _diary;
  CurrencyParticleSystemTrigger _particles;
  Disposer _always;
  const WallClock _clock{_scheduler, _dispatcher, _always};
  StatisticsSavegame _counted;
  StatisticsPersistence _statistics{_always, _counted};
  SuperCashSavegame _purse;
  SuperCashPersistence _gems{_always, _purse, _statistics, _log};
  ConsecutiveAdSavegame _savegame;
  std::unique_ptr<Disposer> _life;
  std::unique_ptr<ConsecutiveAdPersistence> _today;
  std::unique_ptr<ConsecutiveAdModel::Surroundings> _around;
  std::unique_ptr<ConsecutiveAdModel> _model;
};

TEST_F(ConsecutiveAdTest, PaysStepByStepAndCarriesTheRestOver) {
  EXPECT_EQ(State(), "0 0 0");
  _model->ClaimReward();
  Watch(2);
  EXPECT_EQ(State(), "2 0 0 a gift waits");
  _model->ClaimReward();
  EXPECT_EQ(State(), "2 1 5");
  Start();
  Watch(10);  // more than there are gifts for
  EXPECT_EQ(State(), "6 1 5 a gift waits");
  _model->ClaimReward();
  EXPECT_EQ(State(), "6 2 15 a gift waits");
  _model->ClaimReward();
  Watch(1);
  EXPECT_EQ(State(), "6 3 40");

  PassMidnight();
  EXPECT_EQ(State(), "0 0 40");
  Watch(1);
  PassMidnight();
  EXPECT_EQ(State(), "1 0 40 a gift waits") << "nothing that was watched is lost";
  _model->ClaimReward();
  Start();
  EXPECT_EQ(State(), "1 1 45");
}

TEST_F(ConsecutiveAdTest, StartsAnewAfterADayAwayAndWithAnySavegame) {
  _savegame.RewardCountClaimedInTimeFrame = 3;
  _now = _now + TimeSpan::FromDays(2);
  Start();
  EXPECT_EQ(State(), "0 0 0");
  for (const int claimed : {-5, 99}) {
    _savegame.RewardCountClaimedInTimeFrame = claimed;
    Start();
    EXPECT_NO_THROW(Watch(1));
  }
}

}  // namespace
}  // namespace varnholt
