#include <gtest/gtest.h>

#include "base/logging/LogConsole.h"
#include "base/records/JsonRecord.h"
#include "engine/storage/Assets.h"
#include "engine/storage/Files.h"
#include "game/Game.h"
#include "game/savegame/NewSavegame.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

// The whole game, from one start to the next.
TEST(GameSessionTest, TheGameCountsItsDaysAndTheTimePlayed) {
  const TestFolder folder;
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  DateTime now = DateTime::Parse("2026-03-01T09:00:00Z");
  for (const auto& [days, ticks] : {std::pair{"1", "600000000"}, {"2", "1200000000"}}) {
    Engine engine([&now] { return now; });
    Hardware hardware({folder, {}, true, 7, false});
    Game game(engine, hardware, assets, atlas);
    const auto play = [&](int tenths) {
      while (tenths-- > 0) {
        now = now + TimeSpan::FromMilliseconds(100);
        engine.Frame(0.1);
      }
    };
    play(305);
    EXPECT_EQ(game.SavegameValue("/Data/SessionSavegame/UniqueDaysPlayed"), days);
    engine.SetInBackground(true);
    now = now + TimeSpan::FromSeconds(3600);
    engine.SetInBackground(false);
    play(305);
    EXPECT_EQ(game.SavegameValue("/Data/SessionSavegame/UniqueDaysPlayed"), days);
    EXPECT_EQ(game.SavegameValue("/Data/SessionSavegame/OverallPlayTimeTicks"), ticks);
    engine.dispatcher.Quit.OnNext();
    now = now + TimeSpan::FromDays(2);
  }
}

TEST(GameSessionTest, AnotherSavegameTakesThePlaceOfTheRunningOne) {
  const TestFolder folder;
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  const DateTime now = DateTime::Parse("2026-03-01T09:00:00Z");
  GameSavegame other = NewSavegame(now, "1", "1");
  other.Id = "other";
  other.Data.CashSavegame.Amount = 5000;
  for (const bool firstStart : {true, false}) {
    Engine engine([&now] { return now; });
    Hardware hardware({folder, {}, true, 7, false});
    Game game(engine, hardware, assets, atlas);
    const auto play = [&](int frames) {
      while (frames-- > 0) engine.Frame(0.1);
    };
    play(20);
    if (firstStart) {
      play(80);
      const std::string id = game.SavegameValue("/Id");
      const auto canvases = engine.stage.Canvases();
      std::vector<std::string> log;
      LogConsole::Listener = [&log](const std::string& line) { log.push_back(line); };
      for (const char* damaged : {"", "{", "{\"Version\":99}", "{\"Version\":22,\"Data\":{}}"})
        EXPECT_FALSE(game.ReplaceSavegame(damaged)) << damaged;
      LogConsole::Listener = {};
      EXPECT_EQ(log.size(), 4u);
      play(2);
      EXPECT_EQ(game.SavegameValue("/Id"), id);
      EXPECT_EQ(engine.stage.Canvases(), canvases);

      // One that can be read, but not played.
      GameSavegame unknownShip = other;
      unknownShip.Data.ShipsPoolSavegame.ShipSavegames.front().ShipType = 99;
      std::vector<std::string> errors;
      LogConsole::Listener = [&errors](const std::string& line) { errors.push_back(line); };
      EXPECT_TRUE(game.ReplaceSavegame(ToJson(unknownShip)));
      play(20);
      LogConsole::Listener = {};
      EXPECT_EQ(errors.size(), 1u);
      EXPECT_EQ(game.SavegameValue("/Id"), id);
      EXPECT_EQ(engine.stage.Canvases().size(), canvases.size());

      const std::size_t timers = engine.scheduler.Waiting();
      for (int times = 0; times < 3; ++times) {
        EXPECT_TRUE(game.ReplaceSavegame(ToJson(other)));
        engine.SetInBackground(true);  // saves what is played, which is no longer the old one
        engine.SetInBackground(false);
        play(100);
        EXPECT_EQ(engine.stage.Canvases().size(), canvases.size());
        EXPECT_LE(engine.scheduler.Waiting(), timers + 2);
      }
    }
    EXPECT_EQ(game.SavegameValue("/Id"), "\"other\"");
    EXPECT_EQ(game.SavegameValue("/Data/CashSavegame/Amount").substr(0, 4), "5000");
  }
}

// Files that can be read but not played: a ship of a type that this game does not know.
TEST(GameSessionTest, ASavegameThatCannotBePlayedGivesWayToItsBackup) {
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  const DateTime now = DateTime::Parse("2026-03-01T09:00:00Z");
  struct Case {
    bool backupIsGood;
    std::size_t errors;
    const char* cash;
  };
  for (const Case& c : {Case{true, 1, "42.0"}, {false, 2, "0.0"}}) {
    const TestFolder folder;
    GameSavegame good = NewSavegame(now, "1", "1");
    good.Data.CashSavegame.Amount = 42;
    GameSavegame unplayable = good;
    unplayable.Data.ShipsPoolSavegame.ShipSavegames.front().ShipType = 99;
    WriteFile(folder / "savegame.json", ToJson(unplayable));
    WriteFile(folder / "savegame_bkp.json", ToJson(c.backupIsGood ? good : unplayable));

    for (const bool first : {true, false}) {
      Engine engine([&now] { return now; });
      Hardware hardware({folder, {}, true, 7, false});
      std::vector<std::string> errors;
      LogConsole::Listener = [&errors](const std::string& line) { errors.push_back(line); };
      Game game(engine, hardware, assets, atlas);
      for (int frame = 0; frame < 20; ++frame) engine.Frame(0.1);
      LogConsole::Listener = {};
      EXPECT_EQ(errors.size(), first ? c.errors : 0);
      EXPECT_EQ(game.SavegameValue("/Data/CashSavegame/Amount"), c.cash);
      EXPECT_EQ(game.SavegameValue("/Data/SessionSavegame/UniqueDaysPlayed"), "1");
      EXPECT_EQ(ReadFile(folder / "savegame.json.damaged"), ToJson(unplayable));
      engine.dispatcher.Quit.OnNext();
    }
  }
}

}  // namespace
}  // namespace varnholt
