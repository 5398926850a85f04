#pragma once
#include <SDL.h>
#include <cstdint>
#include <future>
#include <map>
#include <vector>

#include "engine/math/Vec2.h"
#include "engine/render/Atlas.h"
#include "engine/render/PixelPage.h"

namespace varnholt {

// The pages of pictures, as the screen needs them: each is read when something on it is first seen, and at
// half its size while nothing on it is shown larger. So a small screen costs little memory.
class PageTextures {
 public:
  struct Texture {
    SDL_Texture* sdl = nullptr;
    Vec2 size{1, 1};   // of the page, whatever is kept of it
    float detail = 1;  // pixels kept for each of the page's
    std::size_t version = 0;
  };
  PageTextures(SDL_Renderer& sdl, bool hasCard, std::vector<Atlas::Page> files)
      : _sdl(sdl), _hasCard(hasCard), _files(std::move(files)) {}
  ~PageTextures();
  PageTextures(const PageTextures&) = delete;

  void Add(const PixelPage& page) { _painted[page.number] = &page; }
  bool IsPainted(std::int32_t page) const { return _painted.contains(page); }

  bool IsFine(std::int32_t page) const;  // it is there in full size: Want would change nothing
  // Something on the page is seen, with so many pixels of the screen for a unit. A page that is missing is
  // there with the next Of; one that is too coarse is replaced when the finer one has been read.
  void Want(std::int32_t page, float pixelsPerUnit);
  bool TakeFiner();  // whether a page has become finer
  const Texture& Of(std::int32_t page);

 private:
  struct Reading {
    float detail;
    std::future<SDL_Surface*> surface;
  };
  void Take(std::int32_t page);
  void Paint(const PixelPage& page, Texture& texture) const;

  SDL_Renderer& _sdl;
  const bool _hasCard;
  const std::vector<Atlas::Page> _files;
  std::map<std::int32_t, const PixelPage*> _painted;
  std::map<std::int32_t, Texture> _textures;
  std::map<std::int32_t, Reading> _reading;
};

}  // namespace varnholt
