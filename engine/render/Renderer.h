#pragma once
#include <SDL.h>
#include <cstdint>
#include <filesystem>
#include <vector>

#include "engine/render/Atlas.h"
#include "engine/render/PictureCopier.h"
#include "engine/render/ScreenQuads.h"

namespace varnholt {

class Canvas;

// Brings canvases to the screen, with or without a graphics card. Time goes by area, not by the number of
// pictures: so whatever has stood still for a while at the back (the sea, the island) is kept in a texture of
// its own, and only what lies over it is drawn. It goes along when the camera moves. When nothing at all has
// changed, nothing is done.
class Renderer {
 public:
  Renderer(SDL_Renderer& sdl, const Atlas& atlas);
  ~Renderer();
  Renderer(const Renderer&) = delete;

  void AddPage(const PixelPage& page) { _pages.Add(page); }
  // Back to front. False: the picture is the same as last time, and is still there.
  bool Draw(const std::vector<Canvas*>& canvases);
  void DrawAnew() { _stale = true; }  // the window lost its picture, or a page was painted over
  void SavePicture(const std::filesystem::path& file);

  std::size_t KeptQuads() const { return _kept; }  // how much of the last picture came from the kept texture

 private:
  void ReadPages(const std::vector<Canvas*>& canvases);
  bool Changed(const std::vector<Canvas*>& canvases);
  bool OnScreen(const DrawList& drawn, const Affine& toScreen, std::size_t quad) const;
  void Clear();
  SDL_Texture* NewScreen() const;  // null where there is no room
  void Forget();
  void Scroll(SDL_Point by);
  void Keep(std::size_t quads);
  void DrawQuads(std::size_t from, std::size_t to, const SDL_Rect* within = nullptr);

  SDL_Renderer& _sdl;
  const bool _hasCard;
  PictureCopier _copier;
  PageTextures _pages;
  int _width = 0, _height = 0;
  std::vector<std::pair<const Canvas*, std::uint64_t>> _shown;
  ScreenQuads _now, _before;
  std::vector<int> _corners;      // 0 1 2 0 2 3, 4 5 6 …
  SDL_Texture* _screens[2] = {};  // what is kept, and one to put it when it moves
  std::size_t _kept = 0;          // quads at the back that are kept
  std::size_t _steady = 0;        // quads at the back that stood still in all of the last _frames frames
  std::int32_t _frames = 0;
  std::size_t _restless = 0;         // the quad that moved though it was kept
  std::int32_t _framesRestless = 0;  // for so long it isn't kept again
  bool _stale = true;
};

}  // namespace varnholt
