#include <gtest/gtest.h>

#include "engine/storage/Assets.h"
#include "game/Game.h"

namespace varnholt {
namespace {

// The whole game, from one start to the next.
TEST(GameSessionTest, TheGameCountsItsDaysAndTheTimePlayed) {
  const auto folder = std::filesystem::path(testing::TempDir()) / "varnholt_days";
  std::filesystem::remove_all(folder);
  std::filesystem::create_directories(folder);
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  DateTime now = DateTime::Parse("2026-03-01T09:00:00Z");
  for (const auto& [days, ticks] : {std::pair{"1", "600000000"}, {"2", "1200000000"}}) {
    Engine engine([&now] { return now; });
    Hardware hardware({folder, {}, true, 7});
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

}  // namespace
}  // namespace varnholt
