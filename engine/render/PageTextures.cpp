#include "engine/render/PageTextures.h"

#include <SDL_image.h>
#include <chrono>
#include <memory>
#include <stdexcept>
#include <string>

namespace varnholt {
namespace {

// The screen's own order of colours: any other is turned over again for each pixel drawn.
constexpr SDL_PixelFormatEnum kWithoutCard = SDL_PIXELFORMAT_ARGB8888;
constexpr float kHalf = 0.5f, kHalfIsEnough = 0.6f;  // half a page suffices up to so many pixels for each

using Surface = std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)>;

SDL_Texture* Checked(SDL_Texture* texture) {
  if (!texture) throw std::runtime_error(std::string("No room for a picture: ") + SDL_GetError());
  return texture;
}

// Each pixel is the mean of four, weighted by how opaque they are: transparent ones have no colour to give.
SDL_Surface* Halved(Surface whole) {
  SDL_Surface* half =
      SDL_CreateRGBSurfaceWithFormat(0, (whole->w + 1) / 2, (whole->h + 1) / 2, 32, SDL_PIXELFORMAT_RGBA32);
  const auto at = [](SDL_Surface& surface, int x, int y) {
    return static_cast<Uint8*>(surface.pixels) + std::min(y, surface.h - 1) * surface.pitch +
           std::min(x, surface.w - 1) * 4;
  };
  for (int y = 0; half && y < half->h; ++y)
    for (int x = 0; x < half->w; ++x) {
      const Uint8* const four[] = {at(*whole, 2 * x, 2 * y), at(*whole, 2 * x + 1, 2 * y),
                                   at(*whole, 2 * x, 2 * y + 1), at(*whole, 2 * x + 1, 2 * y + 1)};
      const int alpha = four[0][3] + four[1][3] + four[2][3] + four[3][3];
      Uint8* to = at(*half, x, y);
      for (int color = 0; color < 3; ++color) {
        int sum = 0, plain = 0;
        for (const Uint8* pixel : four) {
          sum += pixel[color] * pixel[3];
          plain += pixel[color];
        }
        to[color] = static_cast<Uint8>(alpha ? sum / alpha : plain / 4);
      }
      to[3] = static_cast<Uint8>(alpha / 4);
    }
  return half;
}

SDL_Surface* Read(const std::string& file, float detail) {
  Surface page(IMG_Load(file.c_str()), SDL_FreeSurface);
  if (!page || detail == 1) return page.release();
  if (page->format->format != SDL_PIXELFORMAT_RGBA32)
    page.reset(SDL_ConvertSurfaceFormat(page.get(), SDL_PIXELFORMAT_RGBA32, 0));
  return page ? Halved(std::move(page)) : nullptr;
}

}  // namespace

PageTextures::~PageTextures() {
  for (auto& [number, reading] : _reading) SDL_FreeSurface(reading.surface.get());
  for (auto& [number, texture] : _textures)
    if (texture.sdl) SDL_DestroyTexture(texture.sdl);
}

bool PageTextures::IsFine(std::int32_t page) const {
  const auto texture = _textures.find(page);
  return page < 0 || IsPainted(page) ||
         (texture != _textures.end() && texture->second.sdl && texture->second.detail == 1);
}

void PageTextures::Want(std::int32_t page, float pixelsPerUnit) {
  const Atlas::Page& file = _files.at(static_cast<std::size_t>(page));
  const Texture& texture = _textures[page];
  const float detail = pixelsPerUnit > file.scale * kHalfIsEnough ? 1 : kHalf;
  if (_reading.contains(page) || (texture.sdl && texture.detail >= detail)) return;
  _reading[page] = {detail, std::async(std::launch::async, Read, file.file.string(), detail)};
}

bool PageTextures::TakeFiner() {
  std::vector<std::int32_t> finer;
  for (const auto& [page, reading] : _reading)
    if (_textures[page].sdl && reading.surface.wait_for(std::chrono::seconds(0)) == std::future_status::ready)
      finer.push_back(page);
  for (const std::int32_t page : finer) Take(page);
  return !finer.empty();
}

void PageTextures::Take(std::int32_t page) {
  auto reading = _reading.extract(page);
  const Surface surface(reading.mapped().surface.get(), SDL_FreeSurface);
  if (!surface)
    throw std::runtime_error(_files[static_cast<std::size_t>(page)].file.string() +
                             " can't be read: " + SDL_GetError());
  Texture& texture = _textures[page];
  SDL_Texture* const coarse = texture.sdl;
  texture.sdl = Checked(SDL_CreateTextureFromSurface(&_sdl, surface.get()));
  texture.detail = reading.mapped().detail;
  texture.size = Vec2{static_cast<float>(surface->w), static_cast<float>(surface->h)} * (1 / texture.detail);
  if (coarse) SDL_DestroyTexture(coarse);
}

const PageTextures::Texture& PageTextures::Of(std::int32_t page) {
  Texture& texture = _textures[page];
  if (const auto painted = _painted.find(page); painted != _painted.end())
    Paint(*painted->second, texture);
  else if (!texture.sdl && _reading.contains(page))
    Take(page);
  return texture;
}

void PageTextures::Paint(const PixelPage& page, Texture& texture) const {
  if (texture.sdl && texture.size.y != static_cast<float>(page.height)) {  // it has grown
    SDL_DestroyTexture(texture.sdl);
    texture = {};
  }
  if (!texture.sdl) {
    texture.sdl = Checked(SDL_CreateTexture(&_sdl, _hasCard ? SDL_PIXELFORMAT_RGBA32 : kWithoutCard,
                                            SDL_TEXTUREACCESS_STATIC, page.width, page.height));
    texture.size = {static_cast<float>(page.width), static_cast<float>(page.height)};
  }
  if (texture.version == page.version) return;
  const PixelPage::Rows rows = page.PaintedSince(texture.version);
  const SDL_Rect area{0, rows.from, page.width, rows.to - rows.from};
  const std::size_t first = static_cast<std::size_t>(rows.from) * page.width;
  const int row = page.width * 4;
  if (_hasCard) {
    SDL_UpdateTexture(texture.sdl, &area, page.pixels.data() + first, row);
  } else {
    std::vector<std::uint32_t> pixels(static_cast<std::size_t>(area.h) * page.width);
    SDL_ConvertPixels(area.w, area.h, SDL_PIXELFORMAT_RGBA32, page.pixels.data() + first, row, kWithoutCard,
                      pixels.data(), row);
    SDL_UpdateTexture(texture.sdl, &area, pixels.data(), row);
  }
  texture.version = page.version;
}

}  // namespace varnholt
