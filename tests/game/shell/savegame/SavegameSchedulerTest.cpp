#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/app/ReactiveDispatcher.h"
#include "base/logging/LogConsole.h"
#include "base/logging/Logger.h"
#include "base/reactive/Disposer.h"
#include "engine/storage/Files.h"
#include "engine/storage/PlayerPrefsService.h"
#include "game/shell/savegame/FileSavers.h"
#include "game/shell/savegame/SavegameScheduler.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

// Writes down what it is asked to save, and when.
class Diary final : public ISavegameSaver {
 public:
  Diary(const Scheduler& time, std::int64_t due, std::int64_t interval, bool broken = false)
      : _time(time), _due(due * 1000), _interval(interval * 1000), _broken(broken) {}
  std::int64_t DueTime() const override { return _due; }
  std::int64_t Interval() const override { return _interval; }
  void Save(const SavegameSnapshot& savegame) override {
    entries.push_back(savegame.Head().Id + std::to_string(std::lround(_time.GameTime().TotalSeconds())));
    if (_broken) throw std::runtime_error("the disk is full");
  }
  std::vector<std::string> Read() { return std::exchange(entries, {}); }
  std::vector<std::string> entries;

 private:
  const Scheduler& _time;
  std::int64_t _due, _interval;
  bool _broken;
};

TEST(SavegameScheduler, SavesEachPlaceInItsOwnTimeAndAllWhenThePlayerLeaves) {
  const TestFolder folder;
  Scheduler scheduler;
  Logger log;
  std::size_t errors = 0;
  LogConsole::Listener = [&errors](const std::string&) { ++errors; };
  ReactiveDispatcher dispatcher;
  PreferenceStore preferences(folder / "preferences.json");
  PlayerPrefsService prefs(preferences);
  SavegameStore store(folder, scheduler, prefs, log);
  GameSavegame played{"a", 22, {}, {}}, other{"b", 22, {}, {}};
  Diary broken(scheduler, 5, 10, true), backup(scheduler, 15, 15);
  Disposer life;
  SavegameScheduler savegames(
      life, played, store,
      All<ISavegameSaver>({static_cast<ISavegameSaver*>(&broken), static_cast<ISavegameSaver*>(&backup)}),
      dispatcher, scheduler, log);
  savegames.Initialize();
  const auto play = [&scheduler](int seconds) {
    for (int tenth = 0; tenth < seconds * 10; ++tenth) scheduler.RunFrame(0.1);
  };

  play(31);
  EXPECT_THAT(broken.Read(), ElementsAre("a5", "a15", "a25"));
  EXPECT_THAT(backup.Read(), ElementsAre("a15", "a30")) << "whatever happened to the other";
  dispatcher.Pause.OnNext(true);
  dispatcher.Pause.OnNext(false);
  EXPECT_THAT(backup.Read(), ElementsAre("a31"));

  savegames.Suspend();
  play(30);
  dispatcher.Quit.OnNext();
  EXPECT_THAT(backup.Read(), IsEmpty());
  savegames.Resume();
  EXPECT_THAT(backup.Read(), ElementsAre("a61"));

  savegames.Replace(other);
  play(30);
  dispatcher.Quit.OnNext();
  EXPECT_THAT(backup.Read(), IsEmpty()) << "the old one must not come back, and nobody plays the new one yet";
  for (const char* file : {"savegame.json", "savegame_bkp.json"})
    EXPECT_EQ(FromJson<SavegameDto>(ReadFile(folder / file)).Id, "b");
  EXPECT_EQ(errors, 5u);
  LogConsole::Listener = {};
}

// What is answered too early may be lost, with what was paid for it.
TEST(SavegameScheduler, SaysThatASavegameIsSafeWhenBothFilesHoldIt) {
  const TestFolder folder;
  Scheduler scheduler;
  Logger log;
  LogConsole::Listener = [](const std::string&) {};
  ReactiveDispatcher dispatcher;
  PreferenceStore preferences(folder / "preferences.json");
  PlayerPrefsService prefs(preferences);
  SavegameStore store(folder, scheduler, prefs, log);
  GameSavegame played{"a", 22, {}, {}};
  const GameSavegame other{"b", 22, {}, {}};
  LocalSaver local(store);
  BackupSaver backup(store);
  Disposer life;
  SavegameScheduler savegames(
      life, played, store,
      All<ISavegameSaver>({static_cast<ISavegameSaver*>(&local), static_cast<ISavegameSaver*>(&backup)}),
      dispatcher, scheduler, log);
  std::string safe;
  const auto save = [&](char name) { savegames.SaveForGood().Then([&safe, name] { safe += name; }); };
  const auto settle = [&] {
    store.Flush();
    scheduler.RunFrame(0.1);
  };

  save('a');
  EXPECT_EQ(safe, "");
  settle();
  EXPECT_EQ(safe, "a");
  {
    const DiskFailure full(1, true);
    save('b');
    settle();
  }
  store.Save(played);
  settle();
  EXPECT_EQ(safe, "a") << "the backup is still without it";
  store.SaveBackup(played);
  settle();
  EXPECT_EQ(safe, "ab") << "a later savegame holds it, too";

  store.HoldWrites();
  save('c');
  save('d');
  settle();
  EXPECT_EQ(safe, "ab");
  store.ReleaseWrites();
  settle();
  EXPECT_EQ(safe, "abcd");

  save('e');
  savegames.Replace(other);
  save('f');
  settle();
  EXPECT_EQ(safe, "abcd") << "the other island has nothing of it";
  LogConsole::Listener = {};
}

}  // namespace
}  // namespace varnholt
