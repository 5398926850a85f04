#pragma once
#include <SDL.h>

#include "engine/math/Vec2.h"

namespace varnholt {

// Draws upright pictures without a graphics card, where triangles would lose the last pixel of each.
class PictureCopier {
 public:
  explicit PictureCopier(SDL_Renderer& sdl) : _sdl(sdl) {}
  ~PictureCopier();
  PictureCopier(const PictureCopier&) = delete;

  // Only what is `seen` needs to be drawn; beyond it nothing is. Without a texture it is a box of one colour.
  void Copy(SDL_Texture* texture, Vec2 pageSize, bool letters, const SDL_Vertex* quad, const SDL_Rect& seen);

 private:
  void CopyScaled(SDL_Texture& texture, const SDL_Rect& from, const SDL_Rect& to, SDL_RendererFlip flip,
                  SDL_Color color, const SDL_Rect& seen);

  SDL_Renderer& _sdl;
  SDL_Texture* _scaled = nullptr;  // a piece of a picture, as large as it will be seen
};

}  // namespace varnholt
