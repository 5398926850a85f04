#include <benchmark/benchmark.h>
#include <cmath>

#include "engine/render/Renderer.h"
#include "engine/storage/Assets.h"
#include "game/Game.h"
#include "tests/support/TestFolder.h"

// A finger pulls the island along, or two zoom, on a small screen without a graphics card. All of a frame
// counts: rules, layout and drawing. The island at rest is the floor; 16 ms keep it smooth.
namespace varnholt {
namespace {

constexpr int kWidth = 540, kHeight = 960;

void Island(benchmark::State& state, float pan, float zoom) {
  const TestFolder folder;
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  DateTime now = DateTime::Parse("2026-03-01T09:00:00Z");
  Engine engine([&now] { return now; });
  engine.stage.Resize({kWidth, kHeight});
  Hardware hardware({folder, {}, true, 7});
  Game game(engine, hardware, assets, atlas);
  SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(0, kWidth, kHeight, 32, SDL_PIXELFORMAT_ARGB8888);
  SDL_Renderer* sdl = SDL_CreateSoftwareRenderer(surface);
  {
    Renderer renderer(*sdl, atlas);
    float time = 0;
    const auto frame = [&] {
      now = now + TimeSpan{TimeSpan::kPerSecond / 60};
      time += 1.f / 60;
      const float there = std::sin(time * 2) * 200;
      engine.events.Move(1, Vec2{270, 480} + Vec2{there * pan + 40 * zoom, there * pan * 0.5f}, 1. / 60);
      engine.events.Move(2, Vec2{230 - (1 + std::sin(time * 2)) * 80 * zoom, 480}, 1. / 60);
      engine.Frame(1. / 60);
      game.DrawFor(engine.stage.PixelsPerUnit());
      for (const PixelPage* page : game.PaintedPages()) renderer.AddPage(*page);
      renderer.Draw(engine.stage.Canvases());
      SDL_RenderPresent(sdl);
    };
    for (int i = 0; i < 300; ++i) frame();  // until the curtain is up
    if (pan + zoom > 0) engine.events.Down(1, {270, 480});
    if (zoom > 0) engine.events.Down(2, {200, 480});
    for (int i = 0; i < 100; ++i) frame();
    for (auto _ : state) frame();
    state.counters["kept"] = static_cast<double>(renderer.KeptQuads());
  }
  SDL_DestroyRenderer(sdl);
  SDL_FreeSurface(surface);
}
BENCHMARK_CAPTURE(Island, AtRest, 0, 0)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(Island, Panning, 1, 0)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(Island, Zooming, 0, 1)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace varnholt
