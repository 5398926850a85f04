#include "app/Window.h"

#include <SDL.h>
#include <memory>
#include <stdexcept>

namespace varnholt {
namespace {

constexpr std::int64_t kMouse = -1;

Vec2 PixelsOf(SDL_Renderer* sdl) {
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(sdl, &width, &height);
  return {static_cast<float>(width), static_cast<float>(height)};
}

}  // namespace

void PlayInWindow(Device& device, const Options& options) {
  if (SDL_Init(SDL_INIT_VIDEO) != 0)
    throw std::runtime_error(
        "There is no display to open a window on. Without one the game is played by a script: "
        "./play --headless --script FILE");
  const Vec2 size = options.size.value_or(Vec2{540, 960});
  const std::unique_ptr<SDL_Window, void (*)(SDL_Window*)> window(
      SDL_CreateWindow("Varnholt", SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, static_cast<int>(size.x),
                       static_cast<int>(size.y), SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI),
      SDL_DestroyWindow);
  SDL_Renderer* sdl = SDL_CreateRenderer(window.get(), -1, SDL_RENDERER_PRESENTVSYNC);
  if (!sdl) throw std::runtime_error(std::string("The window can't be drawn: ") + SDL_GetError());
  Renderer renderer(*sdl, device.Pictures());
  renderer.AddPage(device.Playing().GlyphPixels());

  Engine& engine = device.Running();
  Uint64 last = SDL_GetPerformanceCounter();
  const auto mouse = [&](int x, int y) {
    int windowWidth = 1, windowHeight = 1;
    SDL_GetWindowSize(window.get(), &windowWidth, &windowHeight);
    const float scale = engine.stage.Pixels().y / static_cast<float>(windowHeight);
    return Vec2{static_cast<float>(x) * scale, static_cast<float>(windowHeight - y) * scale};
  };
  while (true) {
    engine.stage.Resize(PixelsOf(sdl));
    const Uint64 now = SDL_GetPerformanceCounter();
    const double seconds =
        static_cast<double>(now - last) / static_cast<double>(SDL_GetPerformanceFrequency());
    last = now;
    SDL_Event event;
    while (SDL_PollEvent(&event)) {
      const auto finger = [&] { return Vec2{event.tfinger.x, 1 - event.tfinger.y} * engine.stage.Pixels(); };
      switch (event.type) {
        case SDL_QUIT:
          return;
        case SDL_WINDOWEVENT:
          if (event.window.event == SDL_WINDOWEVENT_MINIMIZED) engine.SetInBackground(true);
          if (event.window.event == SDL_WINDOWEVENT_RESTORED) engine.SetInBackground(false);
          if (event.window.event == SDL_WINDOWEVENT_EXPOSED) renderer.DrawAnew();
          break;
        case SDL_MOUSEBUTTONDOWN:
          if (event.button.which != SDL_TOUCH_MOUSEID && event.button.button == SDL_BUTTON_LEFT)
            engine.events.Down(kMouse, mouse(event.button.x, event.button.y));
          break;
        case SDL_MOUSEBUTTONUP:
          if (event.button.which != SDL_TOUCH_MOUSEID && event.button.button == SDL_BUTTON_LEFT)
            engine.events.Up(kMouse, mouse(event.button.x, event.button.y));
          break;
        case SDL_MOUSEMOTION:
          if (event.motion.which != SDL_TOUCH_MOUSEID)
            engine.events.Move(kMouse, mouse(event.motion.x, event.motion.y), seconds);
          break;
        case SDL_FINGERDOWN:
          engine.events.Down(event.tfinger.fingerId, finger());
          break;
        case SDL_FINGERUP:
          engine.events.Up(event.tfinger.fingerId, finger());
          break;
        case SDL_FINGERMOTION:
          engine.events.Move(event.tfinger.fingerId, finger(), seconds);
          break;
        default:
          break;
      }
    }
    device.Frame(seconds);
    device.Playing().DrawFor(engine.stage.PixelsPerUnit());
    if (!engine.InBackground() && renderer.Draw(engine.stage.Canvases())) {
      SDL_RenderPresent(sdl);
    } else {
      SDL_Delay(engine.InBackground() ? 100 : 15);  // nothing new to see
    }
  }
}

}  // namespace varnholt
