#include <gtest/gtest.h>

#include "game/fleet/ships/ShipDress.h"
#include "game/island/FacingDirection.h"

namespace varnholt {
namespace {

using enum FacingDirection;

TEST(FacingDirection, FollowsTheWay) {
  for (const auto& [way, facing] : {std::pair{Vec2{1, 1}, UpRight},
                                    {Vec2{-1, 1}, UpLeft},
                                    {Vec2{-1, -1}, DownLeft},
                                    {Vec2{1, -1}, DownRight},
                                    {Vec2{0, 0}, UpRight},
                                    {Vec2{1, 0}, UpRight},
                                    {Vec2{0, 1}, UpLeft},
                                    {Vec2{-1, 0}, UpLeft},
                                    {Vec2{0, -1}, DownLeft}})
    EXPECT_EQ(ToFourWayFacingDirection(way), facing) << way.x << ", " << way.y;
}

TEST(ShipDress, EveryFifthLevelShows) {
  EXPECT_EQ(ShipDress::At(4), ShipDress{}) << "as she was built";
  for (std::int32_t level = 2; level <= 100; ++level)
    EXPECT_EQ(ShipDress::At(level) != ShipDress::At(level - 1), level % 5 == 0) << level;
}

}  // namespace
}  // namespace varnholt
