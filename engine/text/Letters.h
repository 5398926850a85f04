#pragma once
#include "engine/render/ISprites.h"
#include "engine/text/GlyphPage.h"
#include "engine/text/Typeface.h"

namespace varnholt {

// All that texts are made of.
struct Letters {
  Letters(const std::filesystem::path& typefaceFile, const ISprites& sprites)
      : typeface(typefaceFile), page(typeface), sprites(sprites) {}
  explicit Letters(const ISprites& sprites) : Letters(Typeface::kFile, sprites) {}
  Typeface typeface;
  GlyphPage page;
  const ISprites& sprites;  // for icons between the letters
};

}  // namespace varnholt
