#include "engine/render/Renderer.h"

#include <SDL_image.h>
#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "engine/scene/Canvas.h"

namespace varnholt {

Renderer::Renderer(SDL_Renderer& sdl, const Atlas& atlas) : _sdl(sdl), _atlas(atlas) {
  SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
  for (std::int32_t page = 0; page < atlas.PageCount(); ++page)
    _loading.push_back(std::async(std::launch::async,
                                  [file = atlas.PageFile(page).string()] { return IMG_Load(file.c_str()); }));
}

Renderer::~Renderer() {
  for (auto& page : _loading)
    if (page.valid()) SDL_FreeSurface(page.get());
  for (auto& [number, texture] : _textures) SDL_DestroyTexture(texture.sdl);
}

const Renderer::Texture& Renderer::PageOf(std::int32_t number) {
  Texture& texture = _textures[number];
  if (const auto painted = _painted.find(number); painted != _painted.end()) {
    const PixelPage& page = *painted->second;
    if (!texture.sdl) {
      texture.sdl =
          SDL_CreateTexture(&_sdl, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, page.width, page.height);
      texture.size = {static_cast<float>(page.width), static_cast<float>(page.height)};
    }
    if (texture.version != page.version) {
      texture.version = page.version;
      SDL_UpdateTexture(texture.sdl, nullptr, page.pixels.data(), page.width * 4);
    }
  } else if (!texture.sdl && number >= 0) {
    SDL_Surface* surface = _loading.at(static_cast<std::size_t>(number)).get();
    if (!surface)
      throw std::runtime_error(_atlas.PageFile(number).string() + " can't be read: " + IMG_GetError());
    texture.sdl = SDL_CreateTextureFromSurface(&_sdl, surface);
    texture.size = {static_cast<float>(surface->w), static_cast<float>(surface->h)};
    SDL_FreeSurface(surface);
  }
  return texture;
}

void Renderer::Prepare(Kept& kept, Canvas& canvas) {
  const DrawList& drawn = canvas.Drawn();
  if (kept.version == canvas.Version()) return;
  kept.version = canvas.Version();
  kept.vertices.clear();
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(&_sdl, &width, &height);
  for (const DrawList::Run& run : drawn.Runs()) {
    const Vec2 size = PageOf(run.page).size;
    // Runs are made of whole quads in order, so their vertices are too.
    const auto first = static_cast<std::size_t>(run.firstIndex) / 6 * 4,
               count = static_cast<std::size_t>(run.indexCount) / 6 * 4;
    for (std::size_t i = first; i < first + count; ++i) {
      const DrawList::Vertex& vertex = drawn.Vertices()[i];
      const Vec2 at = canvas.ToScreen()(vertex.at);
      kept.vertices.push_back({{at.x, static_cast<float>(height) - at.y},
                               {vertex.color.r, vertex.color.g, vertex.color.b, vertex.color.a},
                               {vertex.onPage.x / size.x, vertex.onPage.y / size.y}});
    }
  }
}

void Renderer::Draw(const Kept& kept, Canvas& canvas) {
  int height = 0;
  SDL_GetRendererOutputSize(&_sdl, nullptr, &height);
  const DrawList& drawn = canvas.Drawn();
  for (const DrawList::Run& run : drawn.Runs()) {
    if (run.clipped) {
      const Vec2 low = canvas.ToScreen()(run.clip.min), high = canvas.ToScreen()(run.clip.Max());
      const SDL_Rect clip{static_cast<int>(std::floor(low.x)), height - static_cast<int>(std::ceil(high.y)),
                          static_cast<int>(std::ceil(high.x - low.x)),
                          static_cast<int>(std::ceil(high.y - low.y))};
      if (clip.w <= 0 || clip.h <= 0) continue;
      SDL_RenderSetClipRect(&_sdl, &clip);
    }
    const Texture& texture = PageOf(run.page);
    const SDL_BlendMode blend = run.blend == Blend::Additive ? SDL_BLENDMODE_ADD : SDL_BLENDMODE_BLEND;
    if (texture.sdl) {
      SDL_SetTextureBlendMode(texture.sdl, blend);
    } else {
      SDL_SetRenderDrawBlendMode(&_sdl, blend);
    }
    SDL_RenderGeometry(&_sdl, texture.sdl, kept.vertices.data(), static_cast<int>(kept.vertices.size()),
                       drawn.Indices().data() + run.firstIndex, run.indexCount);
    if (run.clipped) SDL_RenderSetClipRect(&_sdl, nullptr);
  }
}

bool Renderer::Draw(const std::vector<Canvas*>& canvases) {
  bool changed = _stale || canvases != _shown;
  if (canvases != _shown) {
    _shown = canvases;
    std::erase_if(_kept, [&](auto& kept) {
      return std::find(canvases.begin(), canvases.end(), kept.first) == canvases.end();
    });
  }
  for (Canvas* canvas : canvases) {
    canvas->Drawn();
    changed = changed || _kept[canvas].version != canvas->Version();
  }
  if (!changed) return false;
  _stale = false;
  SDL_SetRenderDrawColor(&_sdl, 0, 0, 0, 255);
  SDL_RenderClear(&_sdl);
  for (Canvas* canvas : canvases) {
    Kept& kept = _kept[canvas];
    Prepare(kept, *canvas);
    Draw(kept, *canvas);
  }
  return true;
}

void Renderer::SavePicture(const std::filesystem::path& file) {
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(&_sdl, &width, &height);
  const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> picture(
      SDL_CreateRGBSurfaceWithFormat(0, width, height, 24, SDL_PIXELFORMAT_RGB24), SDL_FreeSurface);
  if (!picture ||
      SDL_RenderReadPixels(&_sdl, nullptr, SDL_PIXELFORMAT_RGB24, picture->pixels, picture->pitch) != 0 ||
      IMG_SavePNG(picture.get(), file.c_str()) != 0)
    throw std::runtime_error("The picture " + file.string() + " can't be written: " + SDL_GetError());
}

}  // namespace varnholt
