#include <gtest/gtest.h>

#include "base/time/DeviceClock.h"

namespace varnholt {
namespace {

class DeviceClockTest : public testing::Test {
 protected:
  DeviceClockTest() { Play(1); }
  void Play(int seconds) {
    for (int tenth = 0; tenth < seconds * 10; ++tenth) {
      _device = _device + TimeSpan::FromMilliseconds(100);
      _clock.Pass(0.1);
    }
  }
  static constexpr double kMoment = 0.25;  // for which time may stand still
  void SetBack(std::int64_t seconds) { _device = _device - TimeSpan::FromSeconds(seconds); }

  DateTime _device = DateTime::Parse("2026-03-01T09:00:00Z");
  DeviceClock _clock{[this] { return _device; }};
};

TEST_F(DeviceClockTest, TimeGoesOnWhileItIsWrongForAMoment) {
  const DateTime right = _device;
  SetBack(3600);
  EXPECT_EQ(_clock.UtcNow(), right);
  Play(5);
  SetBack(86'400);
  Play(9);
  EXPECT_NEAR((_clock.UtcNow() - right).TotalSeconds(), 14, kMoment);
  SetBack(-86'400 - 3600);
  Play(1);
  EXPECT_EQ(_clock.UtcNow(), _device);
  SetBack(10);  // doubt begins anew
  Play(14);
  EXPECT_NEAR((_clock.UtcNow() - _device).TotalSeconds(), 10, kMoment);
  _device = _device + TimeSpan::FromSeconds(3);  // asleep
  EXPECT_NEAR((_clock.UtcNow() - _device).TotalSeconds(), 10, kMoment);
}

TEST_F(DeviceClockTest, ABeliefTakesItsTimeBackwardsAndNoneForwards) {
  SetBack(3600);
  Play(16);
  EXPECT_EQ(_clock.UtcNow(), _device);
  SetBack(-3600);
  EXPECT_EQ(_clock.UtcNow(), _device);
}

TEST_F(DeviceClockTest, GoesOnFromWhatWasSaved) {
  const DateTime saved = _device + TimeSpan::FromDays(1);
  _clock.GoOnFrom(saved);
  Play(10);
  EXPECT_EQ(_clock.UtcNow(), saved + TimeSpan::FromSeconds(10));
  Play(6);
  EXPECT_EQ(_clock.UtcNow(), _device);
  _clock.GoOnFrom(_device - TimeSpan::FromDays(1));
  EXPECT_EQ(_clock.UtcNow(), _device);
}

TEST_F(DeviceClockTest, AnAbsenceEndsTheDoubt) {
  constexpr double kHour = 3600, kDay = 24 * kHour;
  struct Case {
    double ahead, away;  // seconds: the game, when it was left; since then, by the clock
    bool wasRight;
  };
  for (const Case& c : {Case{kHour, 10, false},
                        {kHour, 16, true},
                        {kDay, kDay + kHour, true},
                        {400 * kDay, 30 * kDay, true},
                        {400 * kDay, 401 * kDay, false},
                        {0, kDay, false}}) {
    SCOPED_TRACE(testing::Message() << c.ahead << " ahead, " << c.away << " away");
    const DateTime said = _device - TimeSpan::FromSeconds(c.away),
                   left = said + TimeSpan::FromSeconds(c.ahead);
    _clock.GoOnFrom(left);
    EXPECT_EQ(_clock.EndDoubt(left, said), c.wasRight);
    EXPECT_EQ(_clock.UtcNow(), c.wasRight ? _device : std::max(_device, left));
    Play(16);
  }
}

}  // namespace
}  // namespace varnholt
