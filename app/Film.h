#pragma once
#include <SDL.h>
#include <filesystem>
#include <memory>

#include "engine/loop/IGame.h"
#include "engine/render/Renderer.h"
#include "engine/scene/Stage.h"

namespace varnholt {

// Takes pictures of a game that has no window.
class Film {
 public:
  Film(Vec2 pixels, const Atlas& atlas);
  Vec2 Pixels() const { return _pixels; }
  void Save(const std::filesystem::path& file, const Stage& stage, IGame& game);

 private:
  Vec2 _pixels;
  std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> _surface;
  std::unique_ptr<SDL_Renderer, void (*)(SDL_Renderer*)> _sdl;
  std::unique_ptr<Renderer> _renderer;
};

}  // namespace varnholt
