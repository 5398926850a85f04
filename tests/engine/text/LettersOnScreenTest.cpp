#include <gtest/gtest.h>

#include "engine/render/Renderer.h"
#include "engine/scene/Canvas.h"
#include "engine/scene/Stage.h"
#include "engine/text/Letters.h"
#include "engine/text/Text.h"

namespace varnholt {
namespace {

struct NoPictures final : ISprites {
  const Sprite& Find(std::string_view) const override { return none; }
  bool Has(std::string_view) const override { return false; }
  Sprite none;
};

// Letters come to the page, and the page to the screen, while the game runs.
TEST(LettersOnScreen, NewOnesJoinThoseThatAreThere) {
  constexpr int kWidth = 1080, kHeight = 1920;
  SDL_Surface* screen = SDL_CreateRGBSurfaceWithFormat(0, kWidth, kHeight, 32, SDL_PIXELFORMAT_ARGB8888);
  SDL_Renderer* sdl = SDL_CreateSoftwareRenderer(screen);
  {
    const Atlas atlas;
    const NoPictures pictures;
    Letters letters(pictures);
    Stage stage;
    stage.Resize({kWidth, kHeight});
    Canvas& canvas = stage.AddCanvas("Hud", SortingLayer::HudOverlay);
    Node& node = canvas.Root().AddChild("Label");
    const TextStyle style{.name = "huge", .size = 300, .color = {}};
    Text& text = node.Add<Text>(letters, style);
    Renderer renderer(*sdl, atlas);
    renderer.AddPage(letters.page.Page());

    // Which letters, of equal width, have something white in their box?
    const auto seen = [&](Text& text, std::size_t count) {
      renderer.Draw({&canvas});
      const int width = static_cast<int>(text.PreferredSize().x) / static_cast<int>(count);
      std::string found;
      for (std::size_t i = 0; i < count; ++i) {
        bool white = false;
        const int left = kWidth / 2 + width * (static_cast<int>(2 * i) - static_cast<int>(count)) / 2;
        for (int y = kHeight / 2 - 150; y < kHeight / 2 + 150; ++y) {
          const auto* line = reinterpret_cast<const std::uint32_t*>(static_cast<const char*>(screen->pixels) +
                                                                    y * screen->pitch);
          for (int x = left; x < left + width; ++x) white = white || (line[x] & 0xFFFFFF) == 0xFFFFFF;
        }
        found += white ? 'x' : '.';
      }
      return found;
    };
    text.SetText("8");
    EXPECT_EQ(seen(text, 1), "x");
    text.SetText("80");
    EXPECT_EQ(seen(text, 2), "xx");
    text.SetText("806");
    EXPECT_EQ(seen(text, 3), "xxx");
    const std::int32_t height = letters.page.Page().height;
    text.SetText("");
    const TextStyle larger{.name = "larger", .size = 400, .color = {}, .hasRim = true};
    Text& more = canvas.Root().AddChild("More").Add<Text>(letters, larger);
    more.SetText("8069");
    EXPECT_EQ(seen(more, 4), "xxxx");
    EXPECT_GT(letters.page.Page().height, height) << "the page was to grow under them";
  }
  SDL_DestroyRenderer(sdl);
  SDL_FreeSurface(screen);
}

}  // namespace
}  // namespace varnholt
