#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "engine/loop/Engine.h"
#include "engine/tween/Animation.h"
#include "tests/support/Allocations.h"

namespace varnholt {
namespace {

struct Step : Component {
  explicit Step(std::string& diary) : diary(diary) { WantFrames(); }
  void Update(float) override { diary += "update "; }
  void LateUpdate(float) override { diary += "late-update "; }
  std::string& diary;
};

struct EngineTest : testing::Test {
  DateTime now = DateTime::Parse("2026-03-01T09:00:00Z");
  Engine engine{[this] { return now; }};
  Disposer life;
  std::string diary;
};

TEST_F(EngineTest, EveryFrameHasTheSameOrder) {
  Canvas& canvas = engine.stage.AddCanvas("Hud", SortingLayer::HudOverlay);
  canvas.Root().AddChild("Step").Add<Step>(diary);
  engine.scheduler.Every(life, 10, 1000, [this] { diary += "timer "; });
  engine.tweens.Play(life)->Append(1, Count(0, 1, [this](float) { diary += "tween "; }));
  engine.dispatcher.EveryUpdate().Subscribe(life, [this] { diary += "every-update "; });
  engine.dispatcher.EveryLateFrame().Subscribe(life, [this] { diary += "late-frame "; });
  engine.Frame(0.016);
  EXPECT_EQ(diary, "timer update every-update tween late-update late-frame ");
}

TEST_F(EngineTest, InTheBackgroundOnlyAnswersAreHeard) {
  engine.dispatcher.OnApplicationPause().Subscribe(life,
                                                   [this](bool away) { diary += away ? "away " : "back "; });
  engine.scheduler.Every(life, 50, 50, [this] { diary += "tick "; });
  engine.SetInBackground(true);
  engine.SetInBackground(true);
  engine.scheduler.Post([this] { diary += "answer "; });
  for (int i = 0; i < 100; ++i) engine.Frame(0.1);
  engine.SetInBackground(false);
  engine.Frame(3600);  // a frame counts at most a tenth of a second
  EXPECT_EQ(diary, "away answer back tick tick ");
}

TEST_F(EngineTest, OneFrameLaterMeansJustThat) {
  int frame = 0;
  const auto ask = [&](const char* who) {
    engine.scheduler.NextFrame(life, [&, who] { diary += who + std::to_string(frame) + " "; });
  };
  engine.dispatcher.EveryUpdate().Subscribe(life, [&] {
    if (frame == 2) ask("update ");
  });
  const auto live = [&] { engine.Frame((++frame, 0.016)); };
  live();
  ask("tap ");  // what the player does before the second frame belongs to it
  live();
  live();
  EXPECT_EQ(diary, "tap 3 update 3 ");
}

TEST_F(EngineTest, AQuietFrameAllocatesNothing) {
  Canvas& canvas = engine.stage.AddCanvas("Hud", SortingLayer::HudOverlay);
  canvas.Root().AddChild("Ship").AddChild("Sail");
  engine.scheduler.Every(life, 60'000, 60'000, [] {});
  engine.Frame(0.016);
  const std::int64_t before = allocations;
  for (int i = 0; i < 10; ++i) engine.Frame(0.016);
  EXPECT_EQ(allocations, before);
}

}  // namespace
}  // namespace varnholt
