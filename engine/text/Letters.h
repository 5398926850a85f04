#pragma once
#include "engine/render/ISprites.h"
#include "engine/text/GlyphPage.h"
#include "engine/text/Typeface.h"

namespace varnholt {

// All that texts are made of.
struct Letters {
  explicit Letters(const ISprites& sprites) : page(typeface), sprites(sprites) {}
  Typeface typeface;
  GlyphPage page;
  const ISprites& sprites;  // for icons between the letters
};

}  // namespace varnholt
