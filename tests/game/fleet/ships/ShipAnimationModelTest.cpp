#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "engine/scene/Node.h"
#include "game/fleet/ships/ShipAnimationModel.h"

namespace varnholt {
namespace {

using enum FacingDirection;

// Down to the left, then to the right: there she waits.
const Berth kBerth{{0, 0}, {{-100, -50}, {100, -150}}, DownLeft};

TEST(ShipAnimationModel, TheTimeLeftTellsWhereAShipIs) {
  struct Case {
    double remaining, total;
    Vec2 at;
    FacingDirection facing;
    bool moving;
  };
  constexpr double kHalfWay = 1.289;  // in seconds
  for (const Case& c : {Case{100, 100, {0, 0}, DownLeft, true},
                        {100 - kHalfWay, 100, {-50, -75}, DownRight, true},
                        {60, 100, {100, -150}, DownRight, false},
                        {kHalfWay, 100, {-50, -75}, UpLeft, true},
                        {0.1, 100, {-1, -1}, UpRight, true},
                        {0, 100, {0, 0}, UpRight, false},
                        {130, 100, {0, 0}, DownLeft, true},  // a faster captain took over meanwhile
                        {0.5, 1, {100, -150}, DownRight, false}}) {
    Tweens tweens;
    Disposer life;
    Node ship("Ship");
    ShipAnimationModel animation(tweens);
    animation.CreateCompleteAnimation(life, ship, kBerth, c.remaining, c.total);
    const Vec2 off = ship.Position() - c.at;
    EXPECT_LT(std::hypot(off.x, off.y), 2)
        << c.remaining << ": " << ship.Position().x << ", " << ship.Position().y;
    EXPECT_EQ(animation.ShipFacingDirection().Value(), c.facing) << c.remaining;
    EXPECT_EQ(animation.IsMoving().Value(), c.moving) << c.remaining;
  }
}

TEST(ShipAnimationModel, SlowFramesDontKeepAShipAway) {
  Tweens tweens;
  Disposer life;
  Node ship("Ship");
  ShipAnimationModel animation(tweens);
  animation.CreateCompleteAnimation(life, ship, kBerth, 60, 100);
  animation.LookAtClock(0.1);
  tweens.Advance(0.1f);
  EXPECT_LT(std::hypot(ship.Position().x, ship.Position().y), 1) << "she comes home with the clock";
}

}  // namespace
}  // namespace varnholt
