#pragma once
#include "engine/scene/Stage.h"
#include "game/cheats/AbstractCheatContainer.h"

namespace varnholt {

// Pretends that a camera and a home bar cover parts of the screen, so many pixels high.
class SafeAreaCheatContainer final : public AbstractCheatContainer {
 public:
  SafeAreaCheatContainer(IDisposer& life, CheatConsole& console, Stage& stage)
      : AbstractCheatContainer(life, console), _stage(stage), _screen(stage.Unsafe()) {
    Category("Safe Area");
    Number(
        "CurrentTopSafeArea", [this] { return _stage.Unsafe().top; },
        [this](float height) { Pretend(height, _bottom); }, kHeights);
    Number(
        "CurrentBottomSafeArea", [this] { return _stage.Unsafe().bottom; },
        [this](float height) { Pretend(_top, height); }, kHeights);
    Key("ResetSafeArea", [this] { _stage.SetUnsafe(_screen); });
    Key("SetIphone11ProMax", [this] { Pretend(100, 75); });
    OnDisposal(life, [&stage, screen = _screen] { stage.SetUnsafe(screen); });
  }

 private:
  static constexpr Range kHeights{.least = 0, .most = 500};
  void Pretend(float top, float bottom) {
    _top = top;
    _bottom = bottom;
    _stage.SetUnsafe({.left = _screen.left, .bottom = bottom, .right = _screen.right, .top = top});
  }

  Stage& _stage;
  const Stage::Insets _screen;  // what it really is
  float _top = 0, _bottom = 0;  // what was pretended last
};

}  // namespace varnholt
