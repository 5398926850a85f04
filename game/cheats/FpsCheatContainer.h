#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/shell/FpsCounter.h"

namespace varnholt {

class FpsCheatContainer final : public AbstractCheatContainer {
 public:
  FpsCheatContainer(IDisposer& life, CheatConsole& console) : AbstractCheatContainer(life, console) {
    Category("Fps");
    Key("ToggleFps", [] { FpsCounter::RenderFps = !FpsCounter::RenderFps; });
  }
};

}  // namespace varnholt
