#include "app/Window.h"

#include <algorithm>
#include <iterator>
#include <stdexcept>
#include <string_view>
#include <utility>

namespace varnholt {
namespace {

constexpr std::int64_t kMouse = -1;
constexpr double kNap = 60;  // seconds that only the wall clock knows of

}  // namespace

Display::Display() {
  // Where no desktop answers, SDL would take an invisible screen. Only who names it gets it.
  const auto invisible = [] {
    const std::string_view driver = SDL_GetCurrentVideoDriver();
    return !SDL_getenv("SDL_VIDEODRIVER") && (driver == "offscreen" || driver == "dummy");
  };
  const char* places[] = {"DISPLAY", "WAYLAND_DISPLAY", "SDL_VIDEODRIVER"};
  const bool desktop =
      std::any_of(std::begin(places), std::end(places), [](auto name) { return SDL_getenv(name); });
  if (!desktop || SDL_InitSubSystem(SDL_INIT_VIDEO) != 0 || invisible())
    throw std::runtime_error(
        "There is no display to open a window on; without one the game is played by a script: "
        "./play --headless --script FILE");
}
Display::~Display() { SDL_QuitSubSystem(SDL_INIT_VIDEO); }

Window::Window(const Display&, Device& device, const Options& options) : _device(device) {
  const Vec2 size = options.size.value_or(Vec2{540, 960});
  _window.reset(SDL_CreateWindow("Varnholt", SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                 static_cast<int>(size.x), static_cast<int>(size.y),
                                 SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI));
  if (_window) _sdl.reset(SDL_CreateRenderer(_window.get(), -1, SDL_RENDERER_PRESENTVSYNC));
  if (!_sdl) throw std::runtime_error(std::string("No window can be opened: ") + SDL_GetError());
  _last = SDL_GetPerformanceCounter();
  _clock = device.Now() - device.ClockAhead();
  Fit();
}

bool Window::Fit() {
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(_sdl.get(), &width, &height);
  const Vec2 pixels{static_cast<float>(width), static_cast<float>(height)};
  Stage& stage = _device.Running().stage;
  if (pixels == stage.Pixels() || width <= 0 || height <= 0) return false;
  stage.Resize(pixels);
  return true;
}

Vec2 Window::At(int x, int y) const {
  int width = 1, height = 1;
  SDL_GetWindowSize(_window.get(), &width, &height);
  const Vec2 share{static_cast<float>(x) / static_cast<float>(width),
                   1 - static_cast<float>(y) / static_cast<float>(height)};
  return share * _device.Running().stage.Pixels();
}

void Window::Take(const SDL_Event& event, double seconds) {
  EventSystem& events = _device.Running().events;
  const auto isMouse = [](const auto& e) {
    return e.which != SDL_TOUCH_MOUSEID;
  };  // else told as a finger too
  const auto finger = [&] {
    return Vec2{event.tfinger.x, 1 - event.tfinger.y} * _device.Running().stage.Pixels();
  };
  switch (event.type) {
    case SDL_QUIT:
      _open = false;
      break;
    case SDL_WINDOWEVENT:
      if (event.window.event == SDL_WINDOWEVENT_MINIMIZED) _device.SetInBackground(true);
      if (event.window.event == SDL_WINDOWEVENT_RESTORED) _device.SetInBackground(false);
      if (event.window.event == SDL_WINDOWEVENT_EXPOSED && _renderer) _renderer->DrawAnew();
      break;
    case SDL_RENDER_TARGETS_RESET:
    case SDL_RENDER_DEVICE_RESET:
      _renderer.reset();  // the graphics card has forgotten everything
      break;
    case SDL_MOUSEBUTTONDOWN:
      if (isMouse(event.button) && event.button.button == SDL_BUTTON_LEFT)
        events.Down(kMouse, At(event.button.x, event.button.y));
      break;
    case SDL_MOUSEBUTTONUP:
      if (isMouse(event.button) && event.button.button == SDL_BUTTON_LEFT)
        events.Up(kMouse, At(event.button.x, event.button.y));
      break;
    case SDL_MOUSEMOTION:
      if (isMouse(event.motion)) events.Move(kMouse, At(event.motion.x, event.motion.y), seconds);
      break;
    case SDL_MOUSEWHEEL:
      events.Wheel(event.wheel.preciseY);
      break;
    case SDL_TEXTINPUT:
      events.Write(event.text.text);
      break;
    case SDL_KEYDOWN:
      if (!event.key.repeat) events.Press(SDL_GetKeyName(event.key.keysym.sym));
      if (event.key.keysym.sym == SDLK_BACKSPACE) events.Write("\b");
      if (event.key.keysym.sym == SDLK_RETURN || event.key.keysym.sym == SDLK_KP_ENTER) events.Write("\n");
      break;
    case SDL_FINGERDOWN:
      events.Down(event.tfinger.fingerId, finger());
      break;
    case SDL_FINGERUP:
      events.Up(event.tfinger.fingerId, finger());
      break;
    case SDL_FINGERMOTION:
      events.Move(event.tfinger.fingerId, finger(), seconds);
      break;
    default:
      break;
  }
}

bool Window::Frame(std::optional<double> seconds) {
  const Uint64 now = SDL_GetPerformanceCounter();
  const double passed =
      seconds.value_or(static_cast<double>(now - _last) / static_cast<double>(SDL_GetPerformanceFrequency()));
  _last = now;
  // Who sets the clock forward has not slept.
  const TimeSpan ahead = _device.ClockAhead();
  const DateTime before = std::exchange(_clock, _device.Now() - ahead);
  const double slept = (_clock - before).TotalSeconds() - passed;
  if (!seconds && slept > kNap && !_device.Running().InBackground()) _device.WakeUp(before + ahead);

  // Fingers wait for the next frame when this one puts everything into another place.
  SDL_Event event;
  if (!Fit())
    while (SDL_PollEvent(&event)) Take(event, passed);
  _device.Frame(passed);
  // On a phone this is when the keyboard comes and goes.
  if (const bool writes = _device.Running().events.IsWriting();
      writes != (SDL_IsTextInputActive() == SDL_TRUE))
    writes ? SDL_StartTextInput() : SDL_StopTextInput();

  if (!_renderer || _run != _device.Run()) {
    _run = _device.Run();
    _renderer.reset();
    _renderer = std::make_unique<Renderer>(*_sdl, _device.Pictures());
  }
  const bool away = _device.Running().InBackground();
  if (!away) {
    _device.Playing().DrawFor(_device.Running().stage.PixelsPerUnit());
    for (const PixelPage* page : _device.Playing().PaintedPages()) _renderer->AddPage(*page);
  }
  if (!away && _renderer->Draw(_device.Running().stage.Canvases())) {
    SDL_RenderPresent(_sdl.get());
  }
  // Not every display makes us wait, and one where nothing has changed never does.
  const Uint64 spent = (SDL_GetPerformanceCounter() - now) * 1000 / SDL_GetPerformanceFrequency();
  const Uint64 length = away ? 100 : 1000 / static_cast<Uint64>(_device.Running().targetFrameRate);
  if (spent < length) SDL_Delay(static_cast<Uint32>(length - spent));
  return _open;
}

}  // namespace varnholt
