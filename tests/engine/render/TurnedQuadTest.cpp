#include <gtest/gtest.h>

#include "engine/render/TurnedQuad.h"

namespace varnholt {
namespace {

// A small white picture far out on a dark page, shown larger than a screen and a little turned.
TEST(TurnedQuad, ShowsItsOwnPictureHoweverLargeItIs) {
  constexpr int kPage = 1000, kAt = 900, kSide = 64, kScreen = 1200;
  SDL_Surface* picture = SDL_CreateRGBSurfaceWithFormat(0, kPage, kPage, 32, SDL_PIXELFORMAT_ARGB8888);
  const SDL_Rect white{kAt, kAt, kSide, kSide};
  SDL_FillRect(picture, nullptr, 0xFF000000);
  SDL_FillRect(picture, &white, 0xFFFFFFFF);
  SDL_Surface* screen = SDL_CreateRGBSurfaceWithFormat(0, kScreen, kScreen, 32, SDL_PIXELFORMAT_ARGB8888);
  SDL_Renderer* sdl = SDL_CreateSoftwareRenderer(screen);
  SDL_Texture* page = SDL_CreateTextureFromSurface(sdl, picture);

  constexpr float kLow = static_cast<float>(kAt) / kPage, kHigh = static_cast<float>(kAt + kSide - 1) / kPage;
  constexpr SDL_Color kPlain{255, 255, 255, 255};
  DrawTurned(*sdl, page,
             {{{{10, 60}, kPlain, {kLow, kLow}},
               {{1140, 20}, kPlain, {kHigh, kLow}},
               {{1180, 1140}, kPlain, {kHigh, kHigh}},
               {{50, 1180}, kPlain, {kLow, kHigh}}}});
  SDL_RenderFlush(sdl);
  for (int y = 100; y < 1100; y += 20)
    for (int x = 100; x < 1100; x += 20)
      ASSERT_EQ(static_cast<const std::uint32_t*>(screen->pixels)[y * (screen->pitch / 4) + x] & 0xFFFFFF,
                0xFFFFFFu)
          << x << ", " << y;

  SDL_DestroyTexture(page);
  SDL_DestroyRenderer(sdl);
  SDL_FreeSurface(screen);
  SDL_FreeSurface(picture);
}

}  // namespace
}  // namespace varnholt
