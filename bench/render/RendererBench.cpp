#include <SDL_image.h>
#include <benchmark/benchmark.h>
#include <cmath>
#include <fstream>
#include <unistd.h>

#include "engine/render/Renderer.h"
#include "engine/scene/Picture.h"
#include "engine/scene/Stage.h"
#include "engine/text/Letters.h"
#include "engine/text/Text.h"

// A busy sea, without a graphics card and, where there is a display, in a window: 500 pictures of 64 × 64 on
// 1080 × 1920, 50 of them under way. The bare calls are the floor: the renderer may take 1.3 times as long.
namespace varnholt {
namespace {

constexpr int kWidth = 1080, kHeight = 1920, kPictures = 500, kMoving = 50, kSide = 64;

struct Screen {
  explicit Screen(bool inWindow) {
    if (inWindow && SDL_InitSubSystem(SDL_INIT_VIDEO) == 0) {
      window = SDL_CreateWindow("Sea", 0, 0, kWidth, kHeight, SDL_WINDOW_BORDERLESS);
      if (window) sdl = SDL_CreateRenderer(window, -1, 0);
    } else if (!inWindow) {
      surface = SDL_CreateRGBSurfaceWithFormat(0, kWidth, kHeight, 32, SDL_PIXELFORMAT_ARGB8888);
      sdl = SDL_CreateSoftwareRenderer(surface);
    }
    std::filesystem::create_directories(folder);
    SDL_Surface* page = SDL_CreateRGBSurfaceWithFormat(0, kSide, kSide, 32, SDL_PIXELFORMAT_RGBA32);
    for (int y = 0; y < kSide; ++y)
      for (int x = 0; x < kSide; ++x) {
        const int alpha = std::max(0, 255 - std::abs(x - 32) * 4 - std::abs(y - 32) * 4);
        reinterpret_cast<std::uint32_t*>(static_cast<char*>(page->pixels) + y * page->pitch)[x] =
            SDL_MapRGBA(page->format, 240, 101, 74, static_cast<Uint8>(alpha));
      }
    IMG_SavePNG(page, (folder / "page0.png").c_str());
    SDL_FreeSurface(page);
    std::ofstream(folder / "sprites.json")
        << R"({"pages": ["page0.png"], "sprites": {"ship": {"page": 0, "x": 0, "y": 0, "w": 64, "h": 64}}})";
  }
  ~Screen() {
    if (sdl) SDL_DestroyRenderer(sdl);
    if (window) SDL_DestroyWindow(window);
    SDL_FreeSurface(surface);
    std::filesystem::remove_all(folder);
  }
  static Vec2 Place(int i, int frame) {
    const int along = i * 37 % (kWidth - kSide), up = i * 61 % (kHeight - kSide);
    return {static_cast<float>(i < kPictures - kMoving ? along : (along + frame * 3) % (kWidth - kSide)),
            static_cast<float>(up)};
  }
  std::filesystem::path folder =
      std::filesystem::temp_directory_path() / ("varnholt-bench-" + std::to_string(getpid()));
  SDL_Window* window = nullptr;
  SDL_Surface* surface = nullptr;
  SDL_Renderer* sdl = nullptr;  // none where there is no display
};

void BareCalls(benchmark::State& state, bool inWindow) {
  Screen screen(inWindow);
  if (!screen.sdl) return state.SkipWithError("there is no display");
  SDL_Surface* page = IMG_Load((screen.folder / "page0.png").c_str());
  SDL_Texture* texture = SDL_CreateTextureFromSurface(screen.sdl, page);
  SDL_FreeSurface(page);
  int frame = 0;
  for (auto _ : state) {
    SDL_RenderClear(screen.sdl);
    for (int i = 0; i < kPictures; ++i) {
      const Vec2 at = Screen::Place(i, frame);
      const SDL_Rect to{static_cast<int>(at.x), static_cast<int>(at.y), kSide, kSide};
      SDL_RenderCopy(screen.sdl, texture, nullptr, &to);
    }
    SDL_RenderPresent(screen.sdl);
    ++frame;
  }
  SDL_DestroyTexture(texture);
}
BENCHMARK_CAPTURE(BareCalls, Software, false)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(BareCalls, Window, true)->Unit(benchmark::kMillisecond);

// With `stir` even the picture furthest back moves, so that nothing can be kept. A hundred texts on top may
// cost a fifth more.
void Sea(benchmark::State& state, bool stir, int texts, bool inWindow = false) {
  Screen screen(inWindow);
  if (!screen.sdl) return state.SkipWithError("there is no display");
  const Atlas atlas(screen.folder);
  Stage stage;
  Canvas& canvas = stage.AddCanvas("Sea", SortingLayer::Default);
  std::vector<Node*> ships;
  for (int i = 0; i < kPictures; ++i) {
    Node& node = canvas.Root().AddChild("Ship");
    node.SetAnchors({0, 0}, {0, 0});
    node.Add<Picture>(atlas.Find("ship"));
    node.SetPivot({0, 0});
    node.SetPosition(Screen::Place(i, 0));
    ships.push_back(&node);
  }
  Letters letters(atlas);
  const TextStyle style{.name = "counter", .size = 36};
  Canvas& above = stage.AddCanvas("Texts", SortingLayer::Overlay);
  for (int i = 0; i < texts; ++i) {
    const int column = i % 6, row = i / 6;
    Node& node = above.Root().AddChild("Counter");
    node.SetAnchors({0, 0}, {0, 0});
    node.SetSize({150, 50});
    node.SetPosition({static_cast<float>(column * 170 + 90), static_cast<float>(row * 105 + 60)});
    node.Add<Text>(letters, style).SetText(std::to_string(i * 997) + "M");
  }
  stage.EndFrame();
  for (Canvas* each : stage.Canvases()) each->Drawn();
  Renderer renderer(*screen.sdl, atlas);
  renderer.AddPage(letters.page.Page());
  int frame = 0;
  for (auto _ : state) {
    for (int i = kPictures - kMoving; i < kPictures; ++i)
      ships[static_cast<std::size_t>(i)]->SetPosition(Screen::Place(i, frame));
    if (stir) ships[0]->SetPosition({static_cast<float>(frame % 500), 0});
    stage.EndFrame();
    renderer.Draw(stage.Canvases());
    SDL_RenderPresent(screen.sdl);
    ++frame;
  }
}
BENCHMARK_CAPTURE(Sea, Renderer, false, 0)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(Sea, RendererWhenAllMoves, true, 0)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(Sea, RendererWithHundredTexts, false, 100)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(Sea, AllMovesWithHundredTexts, true, 100)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(Sea, Window, false, 0, true)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(Sea, WindowWithHundredTexts, false, 100, true)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace varnholt
