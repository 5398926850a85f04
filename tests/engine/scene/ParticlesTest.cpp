#include <gtest/gtest.h>

#include "engine/scene/Particles.h"
#include "engine/scene/Stage.h"

namespace varnholt {
namespace {

TEST(Particles, FlyAndAreGone) {
  Stage stage;
  Sprite coin;
  coin.size = {10, 10};
  Canvas& canvas = stage.AddCanvas("Hud", SortingLayer::HudOverlay);
  auto& coins =
      canvas.Root().AddChild("Coins").Add<Particles>(coin, Particles::Rules{.count = 5, .seconds = 0.5f});
  coins.Burst();
  stage.Update(0.1f);
  coins.Burst();
  EXPECT_EQ(coins.Flying(), 10u);
  DrawList list;
  coins.Draw(list);
  EXPECT_EQ(list.Vertices().size(), 40u);
  stage.Update(0.42f);
  EXPECT_EQ(coins.Flying(), 5u);
  stage.Update(0.1f);
  EXPECT_EQ(coins.Flying(), 0u);
}

}  // namespace
}  // namespace varnholt
