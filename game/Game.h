#pragma once
#include <memory>

#include "base/container/Context.h"
#include "engine/loop/Engine.h"
#include "engine/render/Atlas.h"
#include "engine/storage/Assets.h"
#include "engine/text/Letters.h"
#include "engine/text/Texts.h"
#include "engine/ui/Toolkit.h"
#include "engine/views/Styles.h"
#include "engine/views/ViewLoader.h"

namespace varnholt {

// One run of the game, from its start to its end.
class Game {
 public:
  Game(Engine& engine, const Assets& assets, const Atlas& pictures);
  ~Game();

  const PixelPage& GlyphPixels() const { return _letters.page.Page(); }
  // Letters are drawn for the screen that shows them.
  void DrawFor(float pixelsPerUnit);

 private:
  Engine& _engine;
  Letters _letters;
  Texts _texts;
  Styles _styles;
  Toolkit _toolkit;
  ViewLoader _views;
  std::int32_t _drawnEpoch = -1;
  std::unique_ptr<Context> _context;
};

}  // namespace varnholt
