#include <fstream>
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <mutex>
#include <nlohmann/json.hpp>
#include <optional>

#include "base/logging/LogConsole.h"
#include "base/logging/Logger.h"
#include "engine/storage/Files.h"
#include "engine/storage/PlayerPrefsService.h"
#include "engine/storage/PreferenceStore.h"
#include "game/savegame/SavegameStore.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

class SavegameStoreTest : public testing::Test {
 protected:
  SavegameStoreTest() {
    LogConsole::Listener = [this](const std::string& line) {
      std::lock_guard lock(_logging);
      _log.push_back(line.substr(0, line.find(' ')));
    };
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
  const TestFolder _folder;
  std::mutex _logging;  // the worker that writes savegames logs, too
  std::vector<std::string> _log;
};

TEST_F(SavegameStoreTest, RemembersTheIsland) {
  SaveIsland(77, false);
  EXPECT_EQ(CashAfterStart(), 77);
  EXPECT_THAT(_log, testing::IsEmpty());
}

TEST_F(SavegameStoreTest, ADamagedSavegameGivesWayToItsBackupAndIsKept) {
  for (const char* damage : {"", "{", "{\"Version\":24}", "{\"Version\":23,\"Data\":\"QUJD\"}", "\xff\xfe"}) {
    SaveIsland(88, true);
    std::ofstream(_folder / "savegame.json", std::ios::binary) << damage;
    _log.clear();
    EXPECT_EQ(CashAfterStart(), 88) << damage;
    EXPECT_EQ(_log.size(), 1u);
    EXPECT_EQ(ReadFile(_folder / "savegame.json.damaged"), damage);
  }
}

TEST_F(SavegameStoreTest, AnEndlessSavegameIsNotEvenRead) {
  SaveIsland(88, true);
  std::filesystem::resize_file(_folder / "savegame.json", std::uintmax_t{1} << 40);
  EXPECT_EQ(CashAfterStart(), 88);
  EXPECT_TRUE(exists(_folder / "savegame.json.damaged"));
}

TEST_F(SavegameStoreTest, ALostSectionBeginsAnewAndTheOthersStay) {
  std::ofstream(_folder / "savegame.json")
      << R"({"Id":"a","Version":23,"Data":{"CashSavegame":{"Amount":7},"SuperCashSavegame":{},)"
         R"("EnergySavegame":null}})";
  Run([](SavegameStore& store) {
    const GameSavegame savegame = store.LoadLocal();
    EXPECT_EQ(savegame.Id, "a");
    EXPECT_EQ(savegame.Data.CashSavegame.Amount, 7);
    EXPECT_EQ(savegame.Data.EnergySavegame.Amount, 25);
    EXPECT_EQ(savegame.Data.ShipsPoolSavegame.ShipSavegames.size(), 1u);
    EXPECT_EQ(savegame.Data.DocksPoolSavegame.DockSavegames.size(), 1u);
    EXPECT_FALSE(savegame.Data.MetaDataSavegame);
  });
  EXPECT_THAT(_log, testing::IsEmpty());
}

TEST_F(SavegameStoreTest, OnlyWithoutAnyGoodFileTheGameBeginsAnew) {
  SaveIsland(99, false);
  std::filesystem::remove(_folder / "savegame.json");
  EXPECT_EQ(CashAfterStart(), 0);
  EXPECT_THAT(_log, testing::ElementsAre("NoFile"));
}

TEST_F(SavegameStoreTest, NothingIsWrittenOverAnIslandThatCouldNotBeReadForAWhile) {
  SaveIsland(10, false);
  const std::string island = ReadFile(_folder / "savegame.json");
  Run([&](SavegameStore& store) {
    std::optional<DiskFailure> failure(std::in_place, 1, true);
    const GameSavegame savegame = store.LoadLocal();
    failure.reset();
    store.Save(savegame);
  });
  EXPECT_EQ(ReadFile(_folder / "savegame.json.damaged"), island);
}

// Whatever the disk refuses, the next start has the old island or the new one, and a later save succeeds.
TEST_F(SavegameStoreTest, SurvivesADiskThatFailsAtAnyMoment) {
  const auto asOlderVersion = [this] {
    GameSavegame savegame{"old", 21, {}, {}};
    savegame.Data.CashSavegame.Amount = 10;
    auto json = nlohmann::json::parse(ToJson(savegame));
    json.erase("MetaDataSavegame");
    std::ofstream(_folder / "savegame.json") << json.dump();
  };
  const std::pair<const char*, std::function<void()>> cases[] = {
      {"saved once", [this] { SaveIsland(10, false); }},
      {"with a backup", [this] { SaveIsland(10, true); }},
      {"damaged",
       [this] {
         SaveIsland(10, true);
         std::ofstream(_folder / "savegame.json") << "{";
       }},
      {"of an older version", asOlderVersion},
  };
  for (const auto& [name, prepare] : cases) {
    std::filesystem::remove_all(_folder);
    std::filesystem::create_directories(_folder);
    prepare();
    const std::filesystem::path prepared = _folder.string() + "_prepared";
    std::filesystem::remove_all(prepared);
    std::filesystem::copy(_folder, prepared);
    for (const bool forGood : {false, true}) {
      bool happened = true;
      for (int operation = 1; happened; ++operation) {
        SCOPED_TRACE(testing::Message() << name << ", operation " << operation << (forGood ? " and on" : ""));
        std::filesystem::remove_all(_folder);
        std::filesystem::copy(prepared, _folder);
        _log.clear();
        {
          const DiskFailure failure(operation, forGood);
          Run([&](SavegameStore& store) {
            GameSavegame savegame = store.LoadLocal();
            EXPECT_TRUE(forGood || savegame.Data.CashSavegame.Amount == 10);
            for (const double cash : {20, 30}) {
              savegame.Data.CashSavegame.Amount = cash;
              store.Save(savegame);
              store.Flush();
              store.SaveBackup(savegame);
              store.Flush();
            }
          });
          happened = failure.Happened();
        }
        if (forGood && happened) {
          EXPECT_FALSE(_log.empty());
          EXPECT_THAT(CashAfterStart(), testing::AnyOf(10, 20, 30));
        } else {
          EXPECT_THAT(CashAfterStart(), testing::AnyOf(20, 30));
        }
      }
    }
  }
}

// Another savegame takes the place of the one that is played, which begins anew with what the disk has.
TEST_F(SavegameStoreTest, AReplacementOnAFailingDiskLeavesOneOfBothIslands) {
  for (const bool forGood : {false, true}) {
    bool happened = true;
    for (int operation = 1; happened; ++operation) {
      SCOPED_TRACE(testing::Message() << "operation " << operation << (forGood ? " and on" : ""));
      std::filesystem::remove_all(_folder);
      std::filesystem::create_directories(_folder);
      SaveIsland(10, true);
      Run([&](SavegameStore& store) {
        GameSavegame other = store.LoadLocal();
        other.Data.CashSavegame.Amount = 50;
        const DiskFailure failure(operation, forGood);
        store.Save(other);
        store.SaveBackup(other);
        store.HoldWrites();
        const GameSavegame played = store.LoadLocal();
        EXPECT_TRUE(forGood || played.Data.CashSavegame.Amount > 0);
        store.Save(played);
        store.ReleaseWrites();
        store.Flush();
        happened = failure.Happened();
      });
      EXPECT_THAT(CashAfterStart(), testing::AnyOf(10, 50));
    }
  }
}

}  // namespace
}  // namespace varnholt
