#include "app/Device.h"

#include <SDL.h>
#include <stdexcept>

#include "engine/text/GlyphPage.h"

namespace varnholt {

Device::Device(const Options& options)
    : _options(options), _atlas(_assets.Folder("art")), _simulated(options.clock) {
  if (options.headless && !_simulated) _simulated = DateTime::Now();
  Start();
}

Device::~Device() {
  _engine->dispatcher.Quit.OnNext();
  _game.reset();
}

void Device::Start() {
  _engine = std::make_unique<Engine>([this] { return Now(); });
  _engine->stage.Resize(_options.size.value_or(Stage::kReference));
  _game = std::make_unique<Game>(*_engine, _assets, _atlas);
}

void Device::Restart() {
  _engine->dispatcher.Quit.OnNext();
  Kill();
}

void Device::Kill() {
  const Vec2 pixels = _engine->stage.Pixels();
  _game.reset();
  _engine.reset();
  Start();
  _engine->stage.Resize(pixels);
}

void Device::Frame(double seconds) {
  if (_simulated) _simulated = *_simulated + TimeSpan::FromSeconds(seconds);
  _engine->Frame(seconds);
}

void Device::SavePicture(const std::filesystem::path& file) {
  const Vec2 pixels = _engine->stage.Pixels();
  SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(
      0, static_cast<int>(pixels.x), static_cast<int>(pixels.y), 32, SDL_PIXELFORMAT_RGBA32);
  SDL_Renderer* sdl = SDL_CreateSoftwareRenderer(surface);
  if (!sdl) throw std::runtime_error(std::string("No picture can be drawn: ") + SDL_GetError());
  {
    Renderer renderer(*sdl, _atlas);
    renderer.AddPage(_game->GlyphPixels());
    _game->DrawFor(_engine->stage.PixelsPerUnit());
    renderer.Draw(_engine->stage.Canvases());
    renderer.SavePicture(file);
  }
  SDL_DestroyRenderer(sdl);
  SDL_FreeSurface(surface);
}

}  // namespace varnholt
