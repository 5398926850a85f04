#include <gmock/gmock.h>

#include "tools/pace/Player.h"

namespace varnholt::pace {
namespace {

// The first hour decides whether somebody stays: each step comes soon, and none too soon, whatever luck
// brings.
TEST(PaceTest, TheFirstDayKeepsEveryPlayerBusy) {
  int waited = 0;
  for (const std::uint32_t luck : {1, 2, 3, 4, 5, 6, 7, 8}) {
    SCOPED_TRACE(luck);
    World world(luck);
    Diary diary;
    Player player(world, diary);
    for (const double hour : {0., 4.5, 9.5, 13.}) player.Play(hour * 3600, hour * 3600 + 900);

    EXPECT_THAT(world.Errors(), testing::IsEmpty());
    struct Step {
      const char* what;
      double from, to;  // minutes of play
    };
    for (const Step& step : {Step{"first upgrade", 0.1, 0.3},
                             {"dock 2", 1, 3},
                             {"ship 1 level 20", 8, 12},
                             {"type 2", 8, 12},
                             {"dock 4", 10, 14},
                             {"saga level 3", 11, 20},
                             {"type 3", 12, 20},
                             {"type 4", 25, 40},
                             {"type 5", 40, 60}}) {
      EXPECT_GE(diary.PlayedUntil(step.what), step.from * 60) << step.what;
      EXPECT_LE(diary.PlayedUntil(step.what), step.to * 60) << step.what;
    }
    for (const auto& [dock, ship] :
         {std::pair{"dock 5", "type 3"}, {"dock 6", "type 4"}, {"dock 7", "type 5"}})
      EXPECT_LE(diary.PlayedUntil(ship), diary.PlayedUntil(dock) + 60) << dock << " waits for its ship";
    EXPECT_LE(diary.LongestPause(600), 35);
    const auto [from, to] = diary.LongestWait(Diary::ShipLevel, 0, 3600);
    EXPECT_LE(to - from, 360) << "nothing new from second " << from << " on";
    waited += to - from > 300;
  }
  EXPECT_LE(waited, 1)
      << "chance draws the missions: of a hundred players, seven wait more than five minutes";
}

}  // namespace
}  // namespace varnholt::pace
