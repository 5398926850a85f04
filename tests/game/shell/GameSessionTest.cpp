#include <gtest/gtest.h>

#include "base/logging/LogConsole.h"
#include "base/records/JsonRecord.h"
#include "engine/storage/Assets.h"
#include "engine/storage/Files.h"
#include "game/Game.h"
#include "game/shell/savegame/NewSavegame.h"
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

}  // namespace
}  // namespace varnholt
