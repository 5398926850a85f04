#include <gtest/gtest.h>
#include <memory>

#include "base/reactive/Disposer.h"
#include "engine/loop/Engine.h"
#include "game/shell/SessionService.h"
#include "tests/support/Reports.h"

namespace varnholt {
namespace {

constexpr std::int64_t kMinute = 60;

class SessionServiceTest : public testing::Test {
 protected:
  // One savegame in memory; its life ends as when another is loaded.
  struct Loaded {
    SessionSavegame session;
    Disposer life;
  };

  void StartGame(DateTime left = {}, DateTime said = {}) {
    _engine = std::make_unique<Engine>([this] { return _now; });
    _root = std::make_unique<Disposer>();
    _clock = std::make_unique<WallClock>(_engine->scheduler, _engine->dispatcher, *_root);
    _clock->GoOnFrom(left, said);
    _sessions = std::make_unique<SessionService>(*_root, _engine->dispatcher, *_clock, _reports);
    _sessions->Initialize();
    Load("Island", _saved);
  }
  void Load(const std::string& id, const SessionSavegame& saved) {
    _loaded = std::make_unique<Loaded>();
    _loaded->session = saved;
    _sessions->SetSavegame(_loaded->life, id, _loaded->session);
    _sessions->OnGameSceneStartEvent();
  }
  void Quit() {
    _engine->dispatcher.Quit.OnNext();
    EndGame();
  }
  void EndGame() {
    _saved = _loaded->session;
    _loaded.reset();
    _root.reset();
    _sessions.reset();
    _clock.reset();
    _engine.reset();
  }
  void Play(std::int64_t seconds) {
    for (std::int64_t tenth = 0; tenth < seconds * 10; ++tenth) {
      _now = _now + TimeSpan::FromMilliseconds(100);
      _engine->Frame(0.1);
    }
  }
  void Minimise(std::int64_t seconds) {
    _engine->SetInBackground(true);
    _now = _now + TimeSpan::FromSeconds(seconds);
    _engine->Frame(static_cast<double>(seconds));
    _engine->SetInBackground(false);
  }
  const SessionSavegame& Session() const { return _loaded->session; }
  static std::int64_t Seconds(std::int64_t ticks) { return ticks / TimeSpan::kPerSecond; }

  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
  SessionSavegame _saved;
  Reports _reports;
  std::unique_ptr<Engine> _engine;
  std::unique_ptr<Disposer> _root;
  std::unique_ptr<WallClock> _clock;
  std::unique_ptr<SessionService> _sessions;
  std::unique_ptr<Loaded> _loaded;
};

TEST_F(SessionServiceTest, CountsTheTimePlayedButNotAMinimisedHour) {
  StartGame();
  EXPECT_EQ(_sessions->CurrentSessionCount().Value(), 1);
  Play(10 * kMinute);
  Minimise(60 * kMinute);
  EXPECT_EQ(Session().SessionStartTimestampTicks, _now.Ticks);
  EXPECT_EQ(Seconds(Session().LastSessionTimeTicks), 10 * kMinute);
  Play(2 * kMinute);
  EXPECT_EQ(Seconds(Session().SessionTimeCountedTicks), 2 * kMinute);
  EXPECT_EQ(Seconds(Session().OverallPlayTimeTicks), 12 * kMinute);
  EXPECT_EQ(_sessions->CurrentSessionCount().Value(), 2);
  EXPECT_EQ(Session().UniqueDaysPlayed, 1);
}

TEST_F(SessionServiceTest, AShortAbsenceGoesOnWithTheSession) {
  StartGame();
  int heard = 0;
  Play(30);
  Minimise(299);
  Play(30);
  _sessions->OnSessionStart().Subscribe(*_root, [&] { ++heard; });
  EXPECT_EQ(heard, 1) << "who comes late hears the last one";
  EXPECT_EQ(Seconds(Session().SessionTimeCountedTicks), 60);
  Minimise(300);
  EXPECT_EQ(heard, 2);
  EXPECT_EQ(_sessions->AppPausesSinceStart().Value(), 2);

  Quit();
  const DateTime left = _now;
  _now = _now + TimeSpan::FromSeconds(299);
  StartGame();
  EXPECT_EQ(_sessions->CurrentSessionCount().Value(), 0);
  EXPECT_EQ(_sessions->LastSessionEndTimestampUtcTicks().Value(), left.Ticks);
  Play(10);
  EXPECT_EQ(Seconds(Session().OverallPlayTimeTicks), 70);
}

TEST_F(SessionServiceTest, CountsEachDayOnce) {
  struct Case {
    const char* what;
    std::vector<const char*> starts;  // each followed by twenty minutes of play
    int days;
    bool crashes = false;
  };
  for (const Case& c : std::vector<Case>{
           {"twice a day", {"2026-03-01T09:00:00Z", "2026-03-01T20:00:00Z"}, 1},
           {"a skipped day", {"2026-03-01T23:00:00Z", "2026-03-03T01:00:00Z"}, 2},
           {"past midnight", {"2026-03-01T23:50:00Z", "2026-03-02T23:50:00Z", "2026-03-03T23:50:00Z"}, 3},
           {"after a crash", {"2026-03-01T09:00:00Z", "2026-03-01T10:00:00Z"}, 1, true},
           {"a clock set back and right again",
            {"2026-03-03T09:00:00Z", "2026-03-01T09:00:00Z", "2026-03-01T15:00:00Z", "2026-03-03T12:00:00Z",
             "2026-03-04T09:00:00Z"},
            3},
           {"a session in the wrong year",
            {"2030-01-01T09:00:00Z", "2026-03-01T09:00:00Z", "2026-03-02T09:00:00Z", "2026-03-03T09:00:00Z"},
            3}}) {
    SCOPED_TRACE(c.what);
    _saved = {};
    for (const char* start : c.starts) {
      _now = DateTime::Parse(start);
      StartGame();
      Play(20 * kMinute);
      c.crashes ? EndGame() : Quit();
    }
    EXPECT_EQ(_saved.UniqueDaysPlayed, c.days);
    EXPECT_EQ(Seconds(_saved.OverallPlayTimeTicks), std::ssize(c.starts) * 20 * kMinute);
  }
}

TEST_F(SessionServiceTest, NoSessionEndsInTheFuture) {
  _saved.SessionEndTimestampTicks = (_now + TimeSpan::FromDays(2000)).Ticks;
  StartGame();
  EXPECT_EQ(_sessions->LastSessionEndTimestampUtcTicks().Value(), _now.Ticks);
  Play(10);
  _now = _now - TimeSpan::FromDays(10);
  Play(static_cast<std::int64_t>(DeviceClock::kDoubt) + 1);
  EXPECT_LE(_sessions->LastSessionEndTimestampUtcTicks().Value(), _now.Ticks);
  EXPECT_LE(Session().SessionEndTimestampTicks, _now.Ticks);
}

// The player looks in for a moment after the clock was put right, and is away until the next day.
TEST_F(SessionServiceTest, AnAbsenceCountsFromWhenTheClockWasRight) {
  for (const bool isClosed : {false, true}) {
    SCOPED_TRACE(isClosed ? "closed" : "minimised");
    _saved = {};
    StartGame();
    Play(10 * kMinute);
    _now = _now - TimeSpan::FromDays(1);
    Play(5);
    const DateTime left = _now, believed = _clock->UtcNow();
    constexpr std::int64_t kAway = 24 * 60 * kMinute + 60;
    if (isClosed) {
      Quit();
      _now = _now + TimeSpan::FromSeconds(kAway);
      StartGame(believed, left);
      EXPECT_EQ(_sessions->LastSessionEndTimestampUtcTicks().Value(), left.Ticks);
    } else {
      Minimise(kAway);
    }
    EXPECT_EQ(Session().SessionStartTimestampTicks, _now.Ticks) << "a new session";
    EXPECT_EQ(Session().UniqueDaysPlayed, 2);
    EndGame();
  }
}

TEST_F(SessionServiceTest, ASavegameLoadedAnewGoesOnAndAnotherBegins) {
  StartGame();
  Play(10);
  const SessionSavegame saved = Session();
  _loaded.reset();
  Play(5);  // while no savegame is loaded: it counts for none
  Load("Island", saved);
  Play(10);
  EXPECT_EQ(_sessions->CurrentSessionCount().Value(), 0);
  EXPECT_EQ(Seconds(Session().OverallPlayTimeTicks), 20);

  Load("Another island", {});
  Play(10);
  EXPECT_EQ(_sessions->CurrentSessionCount().Value(), 1);
  EXPECT_EQ(Seconds(Session().OverallPlayTimeTicks), 10);

  _sessions->ForgetSavegame();
  Load("Another island", {});  // as it was some time ago
  EXPECT_EQ(_sessions->CurrentSessionCount().Value(), 1);
  EXPECT_EQ(Session().UniqueDaysPlayed, 1);
}

}  // namespace
}  // namespace varnholt
