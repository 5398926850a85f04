#pragma once
#include <SDL.h>
#include <vector>

#include "engine/render/DrawList.h"
#include "engine/render/PageTextures.h"

namespace varnholt {

class Canvas;

// What one frame shows, in pixels from the top: quads from back to front, in pieces that one call can draw.
// It tells how much of that is as it was in the frame before.
struct ScreenQuads {
  struct Piece {
    std::int32_t page;
    Blend blend;
    bool clipped;
    SDL_Rect clip;
    std::size_t first, count;
    bool Alike(const Piece& o) const;
  };
  std::vector<SDL_Vertex> vertices;
  std::vector<Piece> pieces;

  std::size_t Count() const { return vertices.size() / 4; }
  void Clear();
  void Add(Canvas& canvas, int screenHeight, PageTextures& pages);
  // By how many pixels the camera has carried the back along; nothing where it was turned, zoomed or halfway
  // between two pixels.
  SDL_Point MovedSince(const ScreenQuads& before) const;
  // How many quads at the back are those of the last picture, carried along.
  std::size_t SameAs(const ScreenQuads& before, SDL_Point moved) const;
};

}  // namespace varnholt
