#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "engine/scene/Node.h"
#include "engine/tween/TweenDisposable.h"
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

TEST_F(TweenTest, GoesBackTheWayItCame) {
  _tweens.Play(_life)
      ->Append(1, MoveTo(_ship, {10, 0}), Ease::Linear)
      .Then([&] { _said += "corner "; })
      .Append(1, MoveTo(_ship, {10, 10}), Ease::Linear)
      .Then([&] { _said += "port "; })
      .ThereAndBack(3)
      .OnComplete([&] { _said += "over"; });
  const std::pair<float, Vec2> ways[] = {
      {0.5f, {5, 0}}, {1, {10, 5}}, {1, {10, 5}}, {1, {5, 0}}, {1, {5, 0}}};
  for (const auto& [seconds, at] : ways) {
    _tweens.Advance(seconds);
    EXPECT_EQ(_ship.Position(), at) << _said;
  }
  EXPECT_EQ(_said, "corner port corner ");
  _tweens.Advance(2);
  EXPECT_EQ(_said, "corner port corner corner port over");
  EXPECT_EQ(_ship.Position(), (Vec2{10, 10}));
}

TEST_F(TweenTest, EachRoundBeginsWhereTheFirstDid) {
  _tweens.Play(_life)
      ->Append(1, MoveTo(_ship, {10, 0}), Ease::Linear)
      .Append(1, FadeTo(_ship, 0), Ease::Linear)
      .Then([&] { _said += "round "; })
      .Delay(1)
      .Repeat(2);
  _tweens.Advance(1);
  EXPECT_EQ(_ship.Position(), (Vec2{0, 0}));
  _tweens.Advance(2.5f);
  EXPECT_EQ(_ship.Position(), (Vec2{5, 0}));
  EXPECT_EQ(_ship.Alpha(), 1);
  _tweens.Advance(9);
  EXPECT_EQ(_said, "round round ");
}

TEST_F(TweenTest, JumpsSilentlyAndCompletesAloud) {
  Ref<Tween> tween = _tweens.Play(_life);
  tween->Append(1, MoveTo(_ship, {10, 0}), Ease::Linear)
      .Then([&] { _said += "there "; })
      .Append(1, FadeTo(_ship, 0), Ease::Linear)
      .OnComplete([&] { _said += "over"; });
  tween->JumpTo(1.5f);
  EXPECT_EQ(_ship.Alpha(), 0.5f);
  tween->JumpTo(0.5f);
  EXPECT_EQ(_ship.Position(), (Vec2{5, 0}));
  EXPECT_EQ(_ship.Alpha(), 1);
  EXPECT_EQ(_said, "");
  tween->Complete();
  EXPECT_EQ(_said, "there over");
  EXPECT_EQ(_ship.Alpha(), 0);
  EXPECT_FALSE(tween->Active());
}

TEST_F(TweenTest, FallsSilentInTheMiddleOfAFrame) {
  Ref<Tween> tween = _tweens.Play(_life);
  tween->Append(1, Count(0, 1, [&](float) { tween->Dispose(); }))
      .Join(1, MoveTo(_ship, {10, 0}))
      .OnComplete([&] { _said += "over"; });
  _tweens.Advance(1);
  EXPECT_EQ(_ship.Position(), (Vec2{0, 0}));
  EXPECT_EQ(_said, "");
}

TEST_F(TweenTest, LeavesNodesThatHaveGoneInPeace) {
  auto boat = std::make_unique<Node>("Boat");
  _tweens.Play(_life)->Append(1, MoveTo(*boat, {10, 0})).Join(1, MoveTo(_ship, {10, 0}), Ease::Linear);
  _tweens.Advance(0.25f);
  boat.reset();
  _tweens.Advance(0.25f);
  EXPECT_EQ(_ship.Position(), (Vec2{5, 0}));
}

TEST_F(TweenTest, ItsHandleEndsWithItAndItWithItsHandle) {
  struct Sail final : Ending {
    explicit Sail(std::string& said) : said(said) {}
    void OnEnd() override { said += "sail "; }
    std::string& said;
  };
  for (const bool complete : {false, true}) {
    Ref<Tween> tween = _tweens.Play(_life);
    tween->Append(1, MoveTo(_ship, {10, 0})).OnComplete([&] { _said += "over "; });
    const Ref<ITweenDisposable> handle = ToDisposable(tween, complete);
    handle->Add(*Ref<Sail>(new Sail(_said)));
    EXPECT_TRUE(handle->TweenIsActive());
    handle->Dispose();
    EXPECT_FALSE(tween->Active());
  }
  EXPECT_EQ(_said, "sail over sail ");
  Ref<Tween> tween = _tweens.Play(_life);
  const Ref<ITweenDisposable> handle = ToDisposable(tween, true);
  tween->Dispose();
  EXPECT_TRUE(handle->Ended());
  handle->Add(*Ref<Sail>(new Sail(_said)));
  EXPECT_EQ(_said, "sail over sail sail ");
  EXPECT_TRUE(ToDisposable({}, true)->Ended());
}

TEST_F(TweenTest, SailsAlongItsWay) {
  _tweens.Play(_life)->Append(
      3, MoveAlong(_ship, {{0, 0}, {10, 0}, {10, 20}}, [&](int point) { _said += std::to_string(point); }),
      Ease::Linear);
  _tweens.Advance(0.5f);
  EXPECT_EQ(_ship.Position(), (Vec2{5, 0}));
  EXPECT_EQ(_said, "0");
  _tweens.Advance(1.5f);
  EXPECT_EQ(_ship.Position(), (Vec2{10, 10}));
  _tweens.Advance(1);
  EXPECT_EQ(_ship.Position(), (Vec2{10, 20}));
  EXPECT_EQ(_said, "012");
}

TEST_F(TweenTest, PunchesAndShakesComeToRestWhereTheyBegan) {
  _ship.SetPosition({3, 4});
  _tweens.Play(_life)
      ->Append(1, Shake(_ship, {10, 10}))
      .Join(1, ShakeRotation(_ship, 20, {.fadesOut = false}))
      .Join(1, PunchScale(_ship, {0.5f, 0.5f}));
  _tweens.Advance(0.03f);
  EXPECT_NE(_ship.Position(), (Vec2{3, 4}));
  EXPECT_NE(_ship.Rotation(), 0);
  EXPECT_GT(_ship.Scale().x, 1);
  _tweens.Advance(1);
  EXPECT_EQ(_ship.Position(), (Vec2{3, 4}));
  EXPECT_EQ(_ship.Rotation(), 0);
  EXPECT_NEAR(_ship.Scale().x, 1, 1e-5);
}

TEST(Ease, GainsAndLosesSpeedAsItsNameSays) {
  struct Kind {
    Ease in, out, inOut;
    float outHalfway;
  };
  const Kind kinds[] = {{Ease::InSine, Ease::OutSine, Ease::InOutSine, 0.7071f},
                        {Ease::InQuad, Ease::OutQuad, Ease::InOutQuad, 0.75f},
                        {Ease::InQuart, Ease::OutQuart, Ease::InOutQuart, 0.9375f},
                        {Ease::InExpo, Ease::OutExpo, Ease::InOutExpo, 0.96875f},
                        {Ease::InBack, Ease::OutBack, Ease::InOutBack, 1.0877f},
                        {Ease::InElastic, Ease::OutElastic, Ease::InOutElastic, 1.0156f},
                        {Ease::InBounce, Ease::OutBounce, Ease::InOutBounce, 0.7656f}};
  for (const Kind& kind : kinds) {
    SCOPED_TRACE(static_cast<int>(kind.in));
    for (const Ease ease : {kind.in, kind.out, kind.inOut}) {
      EXPECT_NEAR(Eased(ease, 0), 0, 0.002);
      EXPECT_NEAR(Eased(ease, 1), 1, 0.002);
    }
    EXPECT_NEAR(Eased(kind.out, 0.5f), kind.outHalfway, 0.001);
    EXPECT_NEAR(Eased(kind.in, 0.5f), 1 - kind.outHalfway, 0.001);
    EXPECT_NEAR(Eased(kind.inOut, 0.5f), 0.5f, 0.001);
    EXPECT_NEAR(Eased(kind.inOut, 0.25f), (1 - kind.outHalfway) / 2, 0.001);
  }
}

}  // namespace
}  // namespace varnholt
