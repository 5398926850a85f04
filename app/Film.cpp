#include "app/Film.h"

#include <stdexcept>

namespace varnholt {

Film::Film(Vec2 pixels, const Atlas& atlas)
    : _pixels(pixels),
      _surface(SDL_CreateRGBSurfaceWithFormat(0, static_cast<int>(pixels.x), static_cast<int>(pixels.y), 32,
                                              SDL_PIXELFORMAT_ARGB8888),
               SDL_FreeSurface),
      _sdl(_surface ? SDL_CreateSoftwareRenderer(_surface.get()) : nullptr, SDL_DestroyRenderer) {
  if (!_sdl) throw std::runtime_error(std::string("No picture can be drawn: ") + SDL_GetError());
  _renderer = std::make_unique<Renderer>(*_sdl, atlas);
}

void Film::Save(const std::filesystem::path& file, const Stage& stage, IGame& game) {
  game.DrawFor(stage.PixelsPerUnit());
  for (const PixelPage* page : game.PaintedPages()) _renderer->AddPage(*page);
  _renderer->Draw(stage.Canvases());
  _renderer->SavePicture(file);
}

}  // namespace varnholt
