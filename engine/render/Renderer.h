#pragma once
#include <SDL.h>
#include <filesystem>
#include <future>
#include <map>
#include <memory>
#include <vector>

#include "engine/render/Atlas.h"
#include "engine/render/PixelPage.h"

namespace varnholt {

class Canvas;

// Brings canvases to the screen, with or without a graphics card. It keeps what it has worked out for a
// canvas until that changes, and draws nothing at all when nothing did.
class Renderer {
 public:
  Renderer(SDL_Renderer& sdl, const Atlas& atlas);
  ~Renderer();
  Renderer(const Renderer&) = delete;

  void AddPage(const PixelPage& page) { _painted[page.number] = &page; }
  // Back to front. False: the picture is the same as last time, and is still there.
  bool Draw(const std::vector<Canvas*>& canvases);
  void DrawAnew() { _stale = true; }  // the window lost its picture
  void SavePicture(const std::filesystem::path& file);

 private:
  struct Texture {
    SDL_Texture* sdl = nullptr;
    Vec2 size{1, 1};
    std::uint64_t version = 0;
  };
  struct Kept {  // what was worked out for a canvas
    std::uint64_t version = 0;
    std::vector<SDL_Vertex> vertices;
  };
  const Texture& PageOf(std::int32_t number);
  void Prepare(Kept& kept, Canvas& canvas);
  void Draw(const Kept& kept, Canvas& canvas);

  SDL_Renderer& _sdl;
  const Atlas& _atlas;
  std::vector<std::future<SDL_Surface*>> _loading;  // pages are decoded while the window opens
  std::map<std::int32_t, Texture> _textures;
  std::map<std::int32_t, const PixelPage*> _painted;
  std::map<const Canvas*, Kept> _kept;
  std::vector<Canvas*> _shown;
  bool _stale = true;
};

}  // namespace varnholt
