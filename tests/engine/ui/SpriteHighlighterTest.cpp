#include "engine/render/DrawList.h"
#include "engine/ui/SpriteHighlighter.h"
#include "tests/engine/ui/Screen.h"

namespace varnholt {
namespace {

class SpriteHighlighterTest : public Screen {
 protected:
  SpriteHighlighterTest() { _canvas.Root().SetSize(Stage::kReference); }
  std::size_t Drawn() {
    DrawList list;
    _light.Draw(list);
    return list.Indices().size() / 6;  // quads
  }
  Node& _node = Put<Picture>(_root, "Dock", {}, {100, 60}, _wood).Owner();
  SpriteHighlighter& _light = _node.Add<SpriteHighlighter>(_toolkit);
};

TEST_F(SpriteHighlighterTest, GlowsAgainAndAgainUntilItIsTurnedOff) {
  EXPECT_EQ(Drawn(), 0u);
  for (int i = 0; i < 2; ++i) _light.TurnInnerGlowOn(true);
  Frames(2);
  EXPECT_EQ(_engine.tweens.Running(), 1u);
  Frames(46);
  EXPECT_NEAR(_light.InnerGlow(), 0.6f, 0.01f);
  EXPECT_EQ(Drawn(), 1u);
  Frames(48);
  EXPECT_NEAR(_light.InnerGlow(), 0, 0.01f);
  Frames(48);
  EXPECT_NEAR(_light.InnerGlow(), 0.6f, 0.01f);
  _light.TurnInnerGlowOn(false);
  Frames(32);
  EXPECT_EQ(_light.InnerGlow(), 0);
  EXPECT_EQ(Drawn(), 0u);
}

TEST_F(SpriteHighlighterTest, ANewFlashShinesForFiveSecondsMore) {
  _light.FlashShinnyOn();
  Frames(4 * 60);
  EXPECT_EQ(_light.ShinyIntensity(), 1);
  _light.FlashShinnyOn();
  Frames(4 * 60);
  EXPECT_EQ(_light.ShinyIntensity(), 1);
  Frames(2 * 60);
  EXPECT_EQ(_light.ShinyIntensity(), 0);
  EXPECT_EQ(Drawn(), 0u);
}

}  // namespace
}  // namespace varnholt
