#include <filesystem>
#include <gtest/gtest.h>

#include "base/app/ReactiveDispatcher.h"
#include "base/container/Context.h"
#include "base/logging/LogConsole.h"
#include "base/logging/Logger.h"
#include "engine/storage/PlayerPrefsService.h"
#include "engine/storage/PreferenceStore.h"
#include "game/ClientVersion.h"
#include "game/shell/SessionService.h"
#include "game/shell/TimeService.h"
#include "game/shell/savegame/SavegameInstaller.h"
#include "game/shell/savegame/SavegameStore.h"
#include "tests/support/Reports.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

// What a savegame tells of its own past, read back from the file.
class StampsTest : public testing::Test {
 protected:
  StampsTest() {}
  template <class F>
  void Run(F play) {
    PreferenceStore preferences(_folder / "preferences.json");
    Context root("GameRoot"), savegame("Savegame", &root);
    root.Instance<Scheduler>(_scheduler);
    root.Instance<IDispatcher>(_dispatcher);
    root.Instance<PreferenceStore>(preferences);
    root.Instance<IAnalyticsBus>(_reports);
    root.Single<Logger>().As<IMVPLogger>();
    root.Single<PlayerPrefsService>().As<IPlayerPrefs>();
    root.Single<WallClock>().AtOnce();
    root.Single<SavegameStore>(std::filesystem::path(_folder));
    root.Single<SessionService>();
    InstallSavegame(savegame);
    root.Start();
    auto& island = savegame.Get<GameSavegame>();
    root.Get<SessionService>().SetSavegame(savegame.Lifetime(), island.Id, island.Data.SessionSavegame);
    savegame.Start();
    play(island, root.Get<SavegameStore>());
    savegame.End();
    root.End();
  }

  const TestFolder _folder;
  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
  Scheduler _scheduler{[this] { return _now; }};
  ReactiveDispatcher _dispatcher;
  Reports _reports;
};

TEST_F(StampsTest, AreInTheSaveThatTheBackgroundCauses) {
  Run([&](GameSavegame& island, SavegameStore&) {
    island.MetaDataSavegame->ClientVersionCreatedAt = island.MetaDataSavegame->ClientVersion = "1.0.0";
    _now = _now + TimeSpan::FromSeconds(90 * 60);
    _dispatcher.Pause.OnNext(true);
    EXPECT_TRUE(exists(_folder / "savegame.json")) << "the phone may end the game at any moment from here on";
  });
  const DateTime left = std::exchange(_now, _now + TimeSpan::FromDays(1));
  Run([&](GameSavegame& island, SavegameStore&) {
    const MetaDataSavegame& cover = *island.MetaDataSavegame;
    EXPECT_EQ(cover.PlayTimeTicks, 54'000'000'000);
    EXPECT_EQ(cover.UpdatedAtUtc, left);
    EXPECT_EQ(cover.ClientVersionCreatedAt, "1.0.0");
    EXPECT_EQ(cover.ClientVersion, ClientVersion::Version);
    EXPECT_EQ(island.Data.ApplicationTimeSavegame.LastSavedTimeStamp.Time(), left);
    EXPECT_EQ(island.Data.SessionSavegame.SessionEndTimestampTicks, left.Ticks);
  });
}

TEST_F(StampsTest, AreInEverySaveThatTimeCauses) {
  Run([&](GameSavegame&, SavegameStore&) {
    for (int tenth = 0; tenth < 64; ++tenth) {
      _now = _now + TimeSpan::FromMilliseconds(100);
      _scheduler.RunFrame(0.1);
    }
  });
  Run([&](GameSavegame& island, SavegameStore&) {
    const TimeSpan since = _now - island.Data.ApplicationTimeSavegame.LastSavedTimeStamp.Time();
    EXPECT_LT(since, TimeSpan::FromSeconds(2)) << "what was played before would be paid as time away";
    EXPECT_GT(since, TimeSpan::FromSeconds(1));
  });
}

// Whoever has played longer in the cloud than here would be asked which island is the right one.
TEST_F(StampsTest, PlayTimeNeverRunsBackwards) {
  _now = _now + TimeSpan::FromDays(2000);
  std::int64_t played = 0;
  Run([&](GameSavegame& island, SavegameStore&) {
    _now = _now + TimeSpan::FromDays(1);
    _dispatcher.Quit.OnNext();
    played = island.MetaDataSavegame->PlayTimeTicks;
  });
  _now = _now - TimeSpan::FromDays(2000);  // it was wrong
  Run([&](GameSavegame& island, SavegameStore&) {
    for (int second = 0; second < 20; ++second) _scheduler.RunFrame(1);
    _dispatcher.Quit.OnNext();
    EXPECT_LT(island.MetaDataSavegame->CreatedAtUtc, _now + TimeSpan::FromSeconds(1));
    EXPECT_GE(island.MetaDataSavegame->PlayTimeTicks, played);
  });
}

TEST_F(StampsTest, ALostCoverIsWrittenAnew) {
  Run([&](GameSavegame& island, SavegameStore& store) {
    island.MetaDataSavegame.reset();
    store.Save(island);
  });
  Run([&](GameSavegame& island, SavegameStore&) {
    ASSERT_TRUE(island.MetaDataSavegame);
    _now = _now + TimeSpan::FromDays(1);
    _dispatcher.Quit.OnNext();
    EXPECT_EQ(island.MetaDataSavegame->PlayTimeTicks, TimeSpan::FromDays(2).Ticks);
  });
}

TEST(TimeServiceTest, CountsWholeSecondsAndNoneOnAClockSetBack) {
  const DateTime now = DateTime::Parse("2026-03-01T09:00:00Z");
  Scheduler scheduler{[now] { return now; }};
  Logger log;
  const TimeService time(log, scheduler);
  std::size_t errors = 0;
  LogConsole::Listener = [&](const std::string&) { ++errors; };
  const auto since = [&](std::int64_t milliseconds) {
    return time.GetSecondsUntilNow(now - TimeSpan::FromMilliseconds(milliseconds));
  };
  EXPECT_EQ(since(59'900), 59);
  EXPECT_EQ(since(-500), 0);
  EXPECT_EQ(errors, 0);
  EXPECT_EQ(since(-2'000), 0);
  EXPECT_EQ(errors, 1);
  LogConsole::Listener = {};
}

}  // namespace
}  // namespace varnholt
