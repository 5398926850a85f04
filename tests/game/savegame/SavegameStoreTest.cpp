#include <fstream>
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/logging/LogConsole.h"
#include "base/logging/Logger.h"
#include "engine/storage/Files.h"
#include "engine/storage/PlayerPrefsService.h"
#include "engine/storage/PreferenceStore.h"
#include "game/savegame/SavegameStore.h"

namespace varnholt {
namespace {

class SavegameStoreTest : public testing::Test {
 protected:
  SavegameStoreTest() {
    LogConsole::Listener = [this](const std::string& line) {
      _log.push_back(line.substr(0, line.find(' ')));
    };
    std::filesystem::remove_all(_folder);
    std::filesystem::create_directories(_folder);
  }
  ~SavegameStoreTest() override { LogConsole::Listener = {}; }

  // As after a start of the game.
  template <class F>
  void Run(F f) {
    Scheduler scheduler;
    Logger log;
    PreferenceStore preferences(_folder / "preferences.json");
    PlayerPrefsService prefs(preferences);
    SavegameStore store(_folder, scheduler, prefs, log);
    f(store);
  }
  void SaveIsland(double cash, bool withBackup) {
    Run([&](SavegameStore& store) {
      GameSavegame savegame = store.LoadLocal();
      savegame.Data.CashSavegame.Amount = cash;
      store.Save(savegame);
      if (withBackup) store.SaveBackup(savegame);
    });
  }
  double CashAfterStart() {
    double cash = 0;
    Run([&](SavegameStore& store) { cash = store.LoadLocal().Data.CashSavegame.Amount; });
    return cash;
  }
  std::filesystem::path _folder = std::filesystem::path(testing::TempDir()) / "varnholt_store";
  std::vector<std::string> _log;
};

TEST_F(SavegameStoreTest, RemembersTheIsland) {
  SaveIsland(77, false);
  EXPECT_EQ(CashAfterStart(), 77);
  EXPECT_THAT(_log, testing::IsEmpty());
}

TEST_F(SavegameStoreTest, ADamagedSavegameGivesWayToItsBackupAndIsKept) {
  for (const char* damage : {"", "{", "{\"Version\":23}", "{\"Version\":22,\"Data\":\"QUJD\"}", "\xff\xfe"}) {
    SaveIsland(88, true);
    std::ofstream(_folder / "savegame.json", std::ios::binary) << damage;
    _log.clear();
    EXPECT_EQ(CashAfterStart(), 88) << damage;
    EXPECT_EQ(_log.size(), 1u);
    EXPECT_EQ(ReadFile(_folder / "savegame.json.damaged"), damage);
  }
}

TEST_F(SavegameStoreTest, OnlyWithoutAnyGoodFileTheGameBeginsAnew) {
  SaveIsland(99, false);
  std::filesystem::remove(_folder / "savegame.json");
  EXPECT_EQ(CashAfterStart(), 0);
  EXPECT_THAT(_log, testing::ElementsAre("NoFile"));
}

}  // namespace
}  // namespace varnholt
