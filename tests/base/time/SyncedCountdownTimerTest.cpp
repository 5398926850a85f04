#include <fmt/format.h>
#include <gmock/gmock.h>
#include <memory>

#include "base/app/ReactiveDispatcher.h"
#include "base/container/Context.h"
#include "base/reactive/Disposer.h"
#include "base/time/SyncedCountdownTimer.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

class SyncedCountdownTimerTest : public testing::Test {
 protected:
  SyncedCountdownTimerTest() { Listen(); }
  void Listen() {
    _timer->IsExpired().Subscribe(_life, [&](bool v) { Note("expired", v); });
    _timer->DeciSecondsLeft().Subscribe(_life, [&](double v) { Note("exactly", v); });
    _timer->SecondsLeft().Subscribe(_life, [&](std::int64_t v) { Note("seconds", v); });
    _timer->IsRunning().Subscribe(_life, [&](bool v) { Note("running", v); });
  }
  void Note(const char* what, auto value) { _events.push_back(fmt::format("{} {}", what, value)); }
  std::vector<std::string> Events() { return std::exchange(_events, {}); }

  void Pass(std::int64_t milliseconds) {
    _now = _now + TimeSpan::FromMilliseconds(milliseconds);
    _scheduler.RunFrame(static_cast<double>(milliseconds) / 1000);
  }
  void PassTenths(int count) {
    while (count-- > 0) Pass(100);
  }
  void SleepFor(std::int64_t seconds) {
    _dispatcher.Pause.OnNext(true);
    _now = _now + TimeSpan::FromSeconds(seconds);
    _dispatcher.Pause.OnNext(false);
  }

  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
  Scheduler _scheduler{[this] { return _now; }};
  ReactiveDispatcher _dispatcher;
  std::vector<std::string> _events;
  Disposer _life;
  std::unique_ptr<SyncedCountdownTimer> _timer =
      std::make_unique<SyncedCountdownTimer>(_scheduler, _dispatcher, _life);
};

TEST_F(SyncedCountdownTimerTest, TellsAWholeRunInOrder) {
  EXPECT_THAT(Events(), IsEmpty());
  const DateTime end = _now + TimeSpan::FromSeconds(1);
  _timer->StartFromNow(1);
  EXPECT_THAT(Events(), ElementsAre("exactly 0", "seconds 0", "running true", "expired false", "exactly 1",
                                    "seconds 1"));
  Pass(10);  // the first look at the clock, one frame later
  EXPECT_THAT(Events(), ElementsAre("exactly 0.99"));
  PassTenths(3);
  EXPECT_THAT(Events(), IsEmpty());
  PassTenths(1);
  EXPECT_THAT(Events(), ElementsAre("exactly 0.59"));
  _now = end;
  _dispatcher.Pause.OnNext(false);
  EXPECT_THAT(Events(),
              ElementsAre("exactly 0", "seconds 0", "running false"));  // the very end is not past it
  EXPECT_EQ(_timer->EndTimestamp(), end);
  PassTenths(3);
  EXPECT_THAT(Events(), ElementsAre("expired true"));
  EXPECT_EQ(_timer->StartTimestamp(), DateTime());
  EXPECT_EQ(_timer->EndTimestamp(), DateTime());
  PassTenths(20);
  SleepFor(5);
  EXPECT_THAT(Events(), IsEmpty());
  EXPECT_EQ(_scheduler.Waiting(), 0u);

  _timer->StartFromNow(2.0004);
  EXPECT_THAT(Events(), ElementsAre("running true", "expired false", "exactly 2", "seconds 2"));
}

TEST_F(SyncedCountdownTimerTest, CanBeStartedAnewWhileItTellsItsEnd) {
  int ends = 0;
  _timer->IsExpired().IfTrue().Subscribe(_life, [&] {
    Note("then left", _timer->SecondsLeft().Value());
    if (++ends < 3) _timer->StartFromNow(1);
  });
  const DateTime end = _now + TimeSpan::FromSeconds(1);
  _timer->IsExpired().IfTrue().Take(1).Subscribe(_life,
                                                 [&] { EXPECT_NE(_timer->EndTimestamp(), DateTime()); });
  _timer->Start(_now, end);
  Events();
  SleepFor(2);
  EXPECT_THAT(Events(), ElementsAre("exactly 0", "seconds 0", "running false", "expired true", "then left 0",
                                    "running true", "expired false", "exactly 1", "seconds 1"));
  Pass(10);
  EXPECT_THAT(Events(), ElementsAre("exactly 0.99"));  // the new run is no shorter for it
  EXPECT_EQ(_timer->EndTimestamp(), _now + TimeSpan::FromMilliseconds(990));
  PassTenths(40);
  EXPECT_EQ(ends, 3);
  EXPECT_EQ(_timer->EndTimestamp(), DateTime());
}

TEST_F(SyncedCountdownTimerTest, StartedAnewByWhoSeesNothingLeftItShowsOnlyTheNewRun) {
  _timer->StartFromNow(1);
  _timer->SecondsLeft().Where([](std::int64_t left) { return left == 0; }).Take(1).Subscribe(_life, [&] {
    _timer->StartFromNow(10);
  });
  SleepFor(2);
  EXPECT_EQ(_timer->SecondsLeft().Value(), 10);
  EXPECT_EQ(_timer->DeciSecondsLeft().Value(), 10);
  EXPECT_TRUE(_timer->IsRunning().Value());
  EXPECT_FALSE(_timer->IsExpired().Value());
}

// How missions, chests and calendars go from one round to the next.
TEST_F(SyncedCountdownTimerTest, EachRoundCanSetUpTheNext) {
  CustomLifecycle round(_life);
  int rounds = 0;
  std::function<void()> begin = [&] {
    round.Reset();
    ++rounds;
    _timer->StartFromNow(1);
    _timer->IsExpired().IfTrue().First().Subscribe(round, [&] { begin(); });
  };
  begin();
  PassTenths(40);
  EXPECT_EQ(rounds, 3);  // a round ends at the first look past its end
  SleepFor(100);
  EXPECT_EQ(rounds, 4);
}

TEST_F(SyncedCountdownTimerTest, ANewStartReplacesTheRunSilently) {
  _timer->StartFromNow(5);
  PassTenths(1);
  Events();
  _timer->StartFromNow(60);
  EXPECT_THAT(Events(), ElementsAre("exactly 60", "seconds 60"));
  PassTenths(60);
  EXPECT_FALSE(_timer->IsExpired().Value());
  EXPECT_EQ(_timer->SecondsLeft().Value(), 54);
}

TEST_F(SyncedCountdownTimerTest, AStartWhileAValueIsToldLeavesNothingOfTheOldRun) {
  _timer->StartFromNow(5);
  _timer->DeciSecondsLeft().Where([](double left) { return left < 4.5; }).Take(1).Subscribe(_life, [&] {
    _timer->StartFromNow(60);
  });
  Events();
  PassTenths(10);
  EXPECT_EQ(_timer->SecondsLeft().Value(), 60);
  for (const std::string& event : Events())
    EXPECT_THAT(event, testing::Not(testing::StartsWith("seconds 5")));
}

TEST_F(SyncedCountdownTimerTest, ARestoredRunShowsItsWholeSpanFirst) {
  _timer->Start(_now - TimeSpan::FromSeconds(30), _now + TimeSpan::FromSeconds(10));
  EXPECT_EQ(_timer->SecondsLeft().Value(), 40);
  Pass(10);
  EXPECT_EQ(_timer->SecondsLeft().Value(), 10);

  _timer->Start(_now - TimeSpan::FromSeconds(30), _now - TimeSpan::FromSeconds(10));
  EXPECT_EQ(_timer->SecondsLeft().Value(), 20);
  Events();
  Pass(10);
  EXPECT_THAT(Events(), ElementsAre("exactly 0", "seconds 0", "running false", "expired true"));
}

TEST_F(SyncedCountdownTimerTest, GoesOnWithWhatWasLeftWhenTheClockIsSetBack) {
  const auto day = TimeSpan::FromDays(1);
  _timer->StartFromNow(100);
  PassTenths(100);
  _now = _now - day;
  PassTenths(100);
  EXPECT_NEAR(_timer->DeciSecondsLeft().Value(), 80, 1);
  SleepFor(-3600);
  PassTenths(100);
  EXPECT_NEAR(_timer->DeciSecondsLeft().Value(), 70, 1);
  _now = _now + day + TimeSpan::FromSeconds(3600);
  PassTenths(100);
  EXPECT_NEAR(_timer->DeciSecondsLeft().Value(), 60, 0.5) << "the clock is right again";
  _now = _now - day;
  PassTenths(610);
  EXPECT_TRUE(_timer->IsExpired().Value());
}

TEST_F(SyncedCountdownTimerTest, IgnoresAnEndBeforeItsStart) {
  _timer->StartFromNow(-1);
  _timer->StartFromNow(-0.5);
  _timer->StartFromNow(_now - TimeSpan::FromSeconds(1));
  EXPECT_THAT(Events(), IsEmpty());
  _timer->StartFromNow(0);
  EXPECT_FALSE(_timer->IsRunning().Value());
  EXPECT_FALSE(_timer->IsExpired().Value());
  Pass(10);
  EXPECT_TRUE(_timer->IsExpired().Value());
}

TEST_F(SyncedCountdownTimerTest, ANewRefreshIntervalHoldsFromTheNextStart) {
  _timer->StartFromNow(10);
  Pass(10);
  _timer->SetRefreshInterval(TimeSpan::FromSeconds(1));
  Events();
  PassTenths(10);
  EXPECT_EQ(Events().size(), 3u + 1u);  // three looks, one of which finds a second gone
  _timer->StartFromNow(10);
  Pass(10);
  Events();
  PassTenths(9);
  EXPECT_THAT(Events(), IsEmpty());
  PassTenths(1);
  EXPECT_THAT(Events(), ElementsAre("exactly 8.99", "seconds 9"));
}

TEST_F(SyncedCountdownTimerTest, EndsWithItsOwnerAndMayBeThrownAwayByWhoHearsIt) {
  _timer->StartFromNow(1);
  _timer->IsExpired().IfTrue().Subscribe(_life, [&] { _timer.reset(); });
  SleepFor(2);
  EXPECT_EQ(_timer, nullptr);
  EXPECT_EQ(_scheduler.Waiting(), 0u);

  Disposer owner;
  SyncedCountdownTimer other(_scheduler, _dispatcher, owner);
  other.StartFromNow(1);
  owner.Dispose();
  SleepFor(2);
  PassTenths(5);
  other.StartFromNow(1);
  EXPECT_EQ(other.SecondsLeft().Value(), 1);
  EXPECT_FALSE(other.IsExpired().Value());
  EXPECT_EQ(_scheduler.Waiting(), 0u);
}

struct Captain {
  Captain(std::shared_ptr<SyncedCountdownTimer> rest, std::shared_ptr<SyncedCountdownTimer> watch)
      : rest(std::move(rest)), watch(std::move(watch)) {}
  std::shared_ptr<SyncedCountdownTimer> rest, watch;
};

TEST_F(SyncedCountdownTimerTest, EachWhoAsksTheContextGetsATimerOfHisOwn) {
  Context context("Game");
  context.Instance<Scheduler>(_scheduler);
  context.Instance<IDispatcher>(_dispatcher);
  context.Each<SyncedCountdownTimer>();
  context.Single<Captain>();
  context.Start();
  auto& captain = context.Get<Captain>();
  captain.rest->StartFromNow(10);
  EXPECT_EQ(captain.rest->SecondsLeft().Value(), 10);
  EXPECT_EQ(captain.watch->SecondsLeft().Value(), 0);
  EXPECT_EQ(_scheduler.Waiting(), 0u);
  Pass(10);
  EXPECT_EQ(_scheduler.Waiting(), 1u);
  context.End();
  EXPECT_EQ(_scheduler.Waiting(), 0u);
}

}  // namespace
}  // namespace varnholt
