#include <SDL_image.h>
#include <cmath>
#include <fstream>
#include <gtest/gtest.h>
#include <unistd.h>

#include "engine/render/Renderer.h"
#include "engine/scene/Mask.h"
#include "engine/scene/Picture.h"
#include "engine/scene/Stage.h"
#include "tests/support/Allocations.h"

namespace varnholt {
namespace {

constexpr int kWidth = 108, kHeight = 192;
constexpr std::uint32_t kRed = 0xFF0000, kGreen = 0x00FF00, kBlue = 0x0000FF;

// A page with one picture of 30 × 30 pixels: a red rim of 10, green on top of blue in the middle.
class Rendering : public testing::Test {
 protected:
  Rendering() {
    std::filesystem::create_directories(folder);
    SDL_Surface* page = SDL_CreateRGBSurfaceWithFormat(0, 40, 40, 32, SDL_PIXELFORMAT_RGBA32);
    const auto fill = [&](SDL_Rect area, std::uint32_t rgb) {
      SDL_FillRect(page, &area,
                   SDL_MapRGBA(page->format, static_cast<Uint8>(rgb >> 16), static_cast<Uint8>(rgb >> 8),
                               static_cast<Uint8>(rgb), 255));
    };
    fill({4, 4, 30, 30}, kRed);
    fill({14, 14, 10, 5}, kGreen);
    fill({14, 19, 10, 5}, kBlue);
    IMG_SavePNG(page, (folder / "page0.png").c_str());
    SDL_FreeSurface(page);
    std::ofstream(folder / "sprites.json") << R"({"pages": ["page0.png"], "sprites": {
      "flag": {"page": 0, "x": 4, "y": 4, "w": 30, "h": 30},
      "frame": {"page": 0, "x": 4, "y": 4, "w": 30, "h": 30, "border": [10, 10, 10, 10]},
      "dot": {"page": 0, "x": 15, "y": 20, "w": 3, "h": 3, "scale": 0.1, "pivot": [0, 0]}}})";
    atlas = Atlas(folder);
    stage.Resize({kWidth, kHeight});
  }
  ~Rendering() override {
    SDL_DestroyRenderer(sdl);
    SDL_FreeSurface(screen);
    std::filesystem::remove_all(folder);
  }
  // Counted in units from the middle of the screen, of which ten make a pixel.
  std::uint32_t At(float x, float y) const { return At(screen, x, y); }
  static std::uint32_t At(const SDL_Surface* picture, float x, float y) {
    const int column = static_cast<int>(kWidth / 2.0f + x / 10),
              row = static_cast<int>(kHeight / 2.0f - y / 10);
    const auto* line = static_cast<const std::uint8_t*>(picture->pixels) + row * picture->pitch;
    return reinterpret_cast<const std::uint32_t*>(line)[column] & 0xFFFFFF;
  }
  Picture& Put(Canvas& canvas, const char* sprite, Vec2 at, Vec2 size) {
    Node& node = canvas.Root().AddChild(sprite);
    node.SetSize(size);
    node.SetPosition(at);
    return node.Add<Picture>(atlas.Find(sprite));
  }

  std::filesystem::path folder =
      std::filesystem::temp_directory_path() / ("varnholt-render-" + std::to_string(getpid()));
  SDL_Surface* screen = SDL_CreateRGBSurfaceWithFormat(0, kWidth, kHeight, 32, SDL_PIXELFORMAT_ARGB8888);
  SDL_Renderer* sdl = SDL_CreateSoftwareRenderer(screen);
  Atlas atlas;
  Stage stage;
};

TEST_F(Rendering, PutsPicturesWhereTheirNodesAre) {
  Canvas& canvas = stage.AddCanvas("Hud", SortingLayer::HudOverlay);
  Put(canvas, "flag", {200, 300}, {300, 300});
  Put(canvas, "frame", {-200, -300}, {500, 600});
  Node& corner = canvas.Root().AddChild("Corner");
  corner.SetAnchors({1, 0}, {1, 0});
  corner.SetPosition({-30, 0});
  corner.Add<Picture>(atlas.Find("dot"));  // 30 × 30 units, hanging on its lower left corner
  Renderer renderer(*sdl, atlas);
  ASSERT_TRUE(renderer.Draw(stage.Canvases()));

  EXPECT_EQ(At(200, 325), kGreen);
  EXPECT_EQ(At(200, 275), kBlue);
  EXPECT_EQ(At(260, 300), kRed);
  EXPECT_EQ(At(360, 300), 0u);
  // The rim keeps its width of ten units, the middle takes the rest.
  EXPECT_EQ(At(-445, -300), kRed);
  EXPECT_EQ(At(-430, -150), kGreen);
  EXPECT_EQ(At(-430, -450), kBlue);
  EXPECT_EQ(At(525, -945), kBlue);
}

// Such as the water of a wave on a tall screen: a few rows of pixels fill it.
TEST_F(Rendering, StretchesPicturesFarBeyondTheScreen) {
  Canvas& canvas = stage.AddCanvas("Wave", SortingLayer::Overlay);
  Put(canvas, "dot", {0, 0}, {100, 40'000});
  Put(canvas, "dot", {0, 500}, {40'000, 100});
  Renderer renderer(*sdl, atlas);
  ASSERT_TRUE(renderer.Draw(stage.Canvases()));
  for (const float y : {-900.f, 0.f, 900.f}) EXPECT_EQ(At(0, y), kBlue) << y;
  for (const float x : {-500.f, 500.f}) EXPECT_EQ(At(x, 500), kBlue) << x;
}

TEST_F(Rendering, ReadsAPageWhenItIsFirstSeen) {
  Picture& far = Put(stage.AddWorld("World"), "flag", {2000, 0}, {300, 300});
  std::filesystem::rename(folder / "page0.png", folder / "away.png");
  Renderer renderer(*sdl, atlas);
  EXPECT_NO_THROW(renderer.Draw(stage.Canvases()));
  std::filesystem::rename(folder / "away.png", folder / "page0.png");
  stage.Look(far.Owner().Position(), stage.CameraSize());
  renderer.Draw(stage.Canvases());
  EXPECT_EQ(At(60, 0), kRed);
}

TEST_F(Rendering, FillsMasksAndTurnsPictures) {
  Canvas& canvas = stage.AddCanvas("Hud", SortingLayer::HudOverlay);
  Picture& bar = Put(canvas, "flag", {0, 600}, {400, 300});
  bar.SetFill(0.25f);
  Picture& clock = Put(canvas, "flag", {0, 200}, {300, 300});
  clock.SetFillMethod(FillMethod::Radial);
  clock.SetFill(0.5f);
  Picture& window = Put(canvas, "dot", {0, -200}, {100, 100});
  window.Owner().Add<Mask>();
  Node& behind = window.Owner().AddChild("Behind");
  behind.SetSize({600, 300});
  behind.Add<Picture>(atlas.Find("flag"));
  Put(canvas, "flag", {0, -600}, {300, 300}).Owner().SetRotation(90);
  Renderer renderer(*sdl, atlas);
  renderer.Draw(stage.Canvases());

  EXPECT_EQ(At(-25, -600), kGreen) << "after a quarter turn its top is on the left";
  EXPECT_EQ(At(25, -600), kBlue);
  EXPECT_EQ(At(-150, 600), kRed);
  EXPECT_EQ(At(-50, 600), 0u);
  EXPECT_EQ(At(120, 200), kRed);
  EXPECT_EQ(At(-120, 200), 0u);
  EXPECT_NE(At(20, -180), 0u);
  EXPECT_EQ(At(120, -200), 0u) << "what sticks out of the mask is hidden";
}

// The kept texture must never show: whatever moves, appears or goes, the picture is that of a fresh renderer.
TEST_F(Rendering, KeepsWhatStandsStillWithoutAnybodySeeingIt) {
  Canvas& sea = stage.AddWorld("Sea");
  Put(sea, "flag", {0, 0}, {3000, 2600});  // larger than the screen
  std::vector<Picture*> islands;
  for (const float y : {-400.0f, -150.0f, 100.0f, 350.0f})
    for (const float x : {-250.0f, 0.0f, 250.0f}) islands.push_back(&Put(sea, "flag", {x, y}, {280, 280}));
  Canvas& hud = stage.AddCanvas("Hud", SortingLayer::HudOverlay);
  Picture& ship = Put(hud, "frame", {0, 0}, {200, 200});
  Renderer renderer(*sdl, atlas);
  std::size_t mostKept = 0, keptUnderWay = 0;
  for (int frame = 0; frame < 80; ++frame) {
    ship.Owner().SetPosition({static_cast<float>(frame * 10 - 300), 0});
    if (frame == 20) islands[4]->SetColor(Color::Rgb(kBlue));
    if (frame == 30) islands[2]->Owner().Destroy();
    if (frame == 40) stage.Look({50, 70}, 800);
    const auto time = static_cast<float>(frame);
    if (frame > 50 && frame < 70)  // all ways, and back
      stage.Look({50 + std::sin(time * 0.7f) * 300, 70 + std::sin(time * 0.4f) * 200}, 800);
    if (frame == 70) hud.Root().SetVisible(false);
    stage.EndFrame();
    renderer.Draw(stage.Canvases());
    mostKept = std::max(mostKept, renderer.KeptQuads());
    if (frame == 65) keptUnderWay = renderer.KeptQuads();

    SDL_Surface* fresh = SDL_CreateRGBSurfaceWithFormat(0, kWidth, kHeight, 32, SDL_PIXELFORMAT_ARGB8888);
    SDL_Renderer* other = SDL_CreateSoftwareRenderer(fresh);
    Renderer(*other, atlas).Draw(stage.Canvases());
    int wrong = 0;
    for (int y = 0; y < kHeight; ++y)
      for (int x = 0; x < kWidth; ++x) {
        const float px = (static_cast<float>(x) - kWidth / 2.0f) * 10 + 5,
                    py = (kHeight / 2.0f - static_cast<float>(y)) * 10 - 5;
        wrong += At(px, py) != At(fresh, px, py);
      }
    SDL_DestroyRenderer(other);
    SDL_FreeSurface(fresh);
    ASSERT_EQ(wrong, 0) << "pixels in frame " << frame;
  }
  EXPECT_EQ(mostKept, 13u);
  EXPECT_GT(keptUnderWay, 0u) << "the kept texture goes along with the camera";
}

TEST_F(Rendering, DoesNothingWhereNothingChanged) {
  Canvas& canvas = stage.AddCanvas("Hud", SortingLayer::HudOverlay);
  Picture& flag = Put(canvas, "flag", {0, 0}, {300, 300});
  Renderer renderer(*sdl, atlas);
  renderer.Draw(stage.Canvases());
  const std::int64_t before = allocations;
  for (int i = 0; i < 10; ++i) {
    stage.Update(0.016f);
    flag.Owner().SetPosition({0, 0});
    flag.SetColor({});
    stage.LateUpdate(0.016f);
    stage.EndFrame();
    EXPECT_FALSE(renderer.Draw(stage.Canvases()));
  }
  EXPECT_EQ(allocations, before);
  renderer.DrawAnew();
  EXPECT_TRUE(renderer.Draw(stage.Canvases()));
}

TEST_F(Rendering, NamesTheDamagedPicture) {
  for (const char* damage : {R"({"page": 1, "x": 0, "y": 0, "w": 1, "h": 1})", R"({"page": 0, "x": 0})",
                             R"({"page": 0, "x": 0, "y": 0, "w": 1, "h": 1, "scale": 0})"}) {
    std::ofstream(folder / "sprites.json")
        << R"({"pages": ["page0.png"], "sprites": {"gull": )" << damage << "}}";
    try {
      const Atlas atlas{folder};
      ADD_FAILURE() << damage;
    } catch (const std::runtime_error& error) {
      EXPECT_NE(std::string(error.what()).find("gull"), std::string::npos) << error.what();
    }
  }
}

}  // namespace
}  // namespace varnholt
