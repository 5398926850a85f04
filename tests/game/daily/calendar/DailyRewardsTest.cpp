#include "game/daily/calendar/DailyRewardsModel.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

class DailyRewardsTest : public FleetGame {
 protected:
  DailyRewardsTest() {
    auto& docks = Get<DocksPoolPersistence>();
    while (docks.DocksCount().Value() < 3) docks.AddDock();  // they open the shop, and that the calendar
  }
  DailyRewardsModel& Calendar() { return Get<DailyRewardsModel>(); }
  // Taps as often as one likes bring one gift.
  bool Collect() {
    const std::int32_t day = Calendar().CurrentDay().Value();
    Calendar().Collect();
    Calendar().Collect();
    return Calendar().CurrentDay().Value() > day;
  }
  void SetClock(const char* time) {
    _dispatcher.Pause.OnNext(true);
    _now = DateTime::Parse(time);
    _dispatcher.Pause.OnNext(false);
  }
};

TEST_F(DailyRewardsTest, EachDayGivesOnce) {
  EXPECT_TRUE(Collect());
  EXPECT_FALSE(Collect());
  StartGame();
  EXPECT_FALSE(Collect());
  SetClock("2026-03-01T23:59:50Z");
  EXPECT_FALSE(Collect());
  Play(120);  // through midnight
  EXPECT_TRUE(Collect());
  SetClock("2026-03-08T12:00:00Z");  // who stayed away goes on where the calendar stood
  EXPECT_EQ(Calendar().CurrentDay().Value(), 3);
  EXPECT_TRUE(Collect());
}

TEST_F(DailyRewardsTest, AClockSetBackGivesNothingBeforeItsNextDay) {
  EXPECT_TRUE(Collect());
  SetClock("2026-02-20T12:00:00Z");
  Play(kUntilBelieved);
  EXPECT_FALSE(Collect());
  SetClock("2026-02-20T23:59:50Z");
  EXPECT_FALSE(Collect());
  SetClock("2026-02-21T00:00:05Z");
  EXPECT_TRUE(Collect());
}

TEST_F(DailyRewardsTest, ADayBeforeTheFirstIsTheFirst) {
  Remembered().DailyRewardsSavegame.CurrentDay = 0;  // a damaged savegame
  StartGame();
  EXPECT_TRUE(Collect());
  EXPECT_TRUE(Calendar().IsCurrentDay(2));
}

TEST_F(DailyRewardsTest, AfterTheLastPageTheFirstOneComesTheNextDay) {
  const std::int32_t days = _root.Get<DailyRewardsConfig>().MaxRewardDays();
  Calendar();
  Get<DailyRewardsPersistence>().SetDay(days);
  EXPECT_TRUE(Collect());
  EXPECT_TRUE(Calendar().IsDayCollected(days));
  SetClock("2026-03-02T12:00:00Z");
  EXPECT_TRUE(Calendar().IsCurrentDay(1));
}

}  // namespace
}  // namespace varnholt
