#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "engine/scene/Node.h"
#include "engine/tween/Tweens.h"

namespace varnholt {
namespace {

class TweenTest : public testing::Test {
 protected:
  Tweens _tweens;
  Disposer _life;
  Node _ship{"Ship"};
  std::string _said;
};

TEST_F(TweenTest, StepsFollowEachOtherFromWhatTheyFind) {
  _tweens.Play(_life)
      ->Append(1, MoveTo(_ship, {10, 0}), Ease::Linear)
      .Join(0.5f, FadeTo(_ship, 0), Ease::Linear)
      .Then([&] { _said += "there "; })
      .Wait(1)
      .Append(1, MoveTo(_ship, {0, 0}), Ease::Linear)
      .Then([&] { _said += "back"; });
  _tweens.Advance(0.5f);
  EXPECT_EQ(_ship.Position(), (Vec2{5, 0}));
  EXPECT_EQ(_ship.Alpha(), 0);
  _tweens.Advance(2);
  EXPECT_EQ(_said, "there ");
  EXPECT_EQ(_ship.Position(), (Vec2{5, 0}));
  _tweens.Advance(0.5f);
  EXPECT_EQ(_said, "there back");
  EXPECT_EQ(_tweens.Running(), 0u);
}

TEST_F(TweenTest, StopsWhereItStandsOrCompletesAsAsked) {
  const auto start = [&] {
    Ref<Tween> tween = _tweens.Play(_life);
    tween->Append(1, MoveTo(_ship, {10, 0}), Ease::Linear).Then([&] { _said += "!"; });
    _tweens.Advance(0.25f);
    return tween;
  };
  start()->Dispose();
  EXPECT_EQ(_ship.Position(), (Vec2{2.5f, 0}));
  EXPECT_EQ(_said, "");
  start()->CompleteWhenEnded();
  _life.Dispose();
  EXPECT_EQ(_ship.Position(), (Vec2{10, 0}));
  EXPECT_EQ(_said, "!");
}

TEST_F(TweenTest, Loops) {
  Ref<Tween> tween = _tweens.Play(_life);
  tween->Append(1, MoveTo(_ship, {10, 0}), Ease::Linear).ThereAndBack();
  _tweens.Advance(1.25f);
  EXPECT_EQ(_ship.Position(), (Vec2{7.5f, 0}));
  _tweens.Advance(1);
  EXPECT_EQ(_ship.Position(), (Vec2{2.5f, 0}));
}

TEST_F(TweenTest, CanBeReplacedFromItsOwnEnd) {
  Disposer other;
  _tweens.Play(other)->Append(1, MoveTo(_ship, {1, 0})).Then([&] {
    other.Dispose();
    _tweens.Play(_life)->Append(1, MoveTo(_ship, {2, 0}));
  });
  for (int i = 0; i < 4; ++i) _tweens.Advance(1);
  EXPECT_EQ(_ship.Position(), (Vec2{2, 0}));
}

TEST(Ease, BeginsAndEndsWhereItShould) {
  for (int ease = 0; ease <= static_cast<int>(Ease::OutBounce); ++ease) {
    EXPECT_NEAR(Eased(static_cast<Ease>(ease), 0), 0, 0.002) << ease;
    EXPECT_NEAR(Eased(static_cast<Ease>(ease), 1), 1, 0.002) << ease;
  }
}

}  // namespace
}  // namespace varnholt
