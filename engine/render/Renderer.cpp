#include "engine/render/Renderer.h"

#include <SDL_image.h>
#include <algorithm>
#include <cmath>
#include <cstring>
#include <memory>
#include <stdexcept>

#include "engine/scene/Canvas.h"

namespace varnholt {
namespace {

// The screen's own order of colours: any other is turned over again for each pixel drawn.
constexpr SDL_PixelFormatEnum kWithoutCard = SDL_PIXELFORMAT_ARGB8888;
constexpr std::int32_t kFramesToTrust = 6;  // what stood still so long is worth keeping

SDL_Texture* Checked(SDL_Texture* texture) {
  if (!texture) throw std::runtime_error(std::string("No room for a picture: ") + SDL_GetError());
  return texture;
}

// Whether the quad is a whole rectangle whose sides are parallel to the screen's.
bool Upright(const SDL_Vertex* quad) {
  const SDL_FPoint &a = quad[0].position, &b = quad[1].position, &c = quad[2].position, &d = quad[3].position;
  return (a.y == b.y && b.x == c.x && c.y == d.y && d.x == a.x) ||
         (a.x == b.x && b.y == c.y && c.x == d.x && d.y == a.y);
}

// Without a graphics card, triangles lose the last pixel of each picture; upright pictures are copied
// instead.
void CopyUpright(SDL_Renderer* sdl, SDL_Texture* texture, Vec2 page, bool letters, const SDL_Vertex* quad) {
  const SDL_Vertex &one = quad[0], &other = quad[2];
  const auto between = [](float a, float b, float scale) {
    const auto low = static_cast<int>(std::lround(std::min(a, b) * scale));
    return std::pair(low, static_cast<int>(std::lround(std::max(a, b) * scale)) - low);
  };
  const auto [x, width] = between(one.position.x, other.position.x, 1);
  const auto [y, height] = between(one.position.y, other.position.y, 1);
  if (width == 0 || height == 0) return;
  SDL_Rect to{x, y, width, height};
  const SDL_Color color = one.color;
  if (!texture) {
    SDL_SetRenderDrawColor(sdl, color.r, color.g, color.b, color.a);
    SDL_RenderFillRect(sdl, &to);
    return;
  }
  const auto [u, across] = between(one.tex_coord.x, other.tex_coord.x, page.x);
  const auto [v, down] = between(one.tex_coord.y, other.tex_coord.y, page.y);
  const SDL_Rect from{u, v, std::max(across, 1), std::max(down, 1)};
  // Letters are drawn for this screen: whole pixels keep them sharp, and cost a third of scaled ones.
  if (letters && std::abs(width - across) <= 1 && std::abs(height - down) <= 1) {
    to.w = from.w;
    to.h = from.h;
  }
  SDL_SetTextureColorMod(texture, color.r, color.g, color.b);
  SDL_SetTextureAlphaMod(texture, color.a);
  const auto mirrored = [](float a, float b, float u, float v) { return (a < b) != (u < v); };
  int flip = SDL_FLIP_NONE;
  if (mirrored(one.position.x, other.position.x, one.tex_coord.x, other.tex_coord.x))
    flip |= SDL_FLIP_HORIZONTAL;
  if (mirrored(one.position.y, other.position.y, one.tex_coord.y, other.tex_coord.y))
    flip |= SDL_FLIP_VERTICAL;
  if (flip == SDL_FLIP_NONE) {
    SDL_RenderCopy(sdl, texture, &from, &to);
  } else {
    SDL_RenderCopyEx(sdl, texture, &from, &to, 0, nullptr, static_cast<SDL_RendererFlip>(flip));
  }
}

}  // namespace

bool Renderer::Piece::Alike(const Piece& o) const {
  return page == o.page && blend == o.blend && clipped == o.clipped && SDL_RectEquals(&clip, &o.clip);
}

Renderer::Renderer(SDL_Renderer& sdl, const Atlas& atlas) : _sdl(sdl), _files(atlas.Pages()) {
  SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
  SDL_RendererInfo info;
  SDL_GetRendererInfo(&_sdl, &info);
  _hasCard = !(info.flags & SDL_RENDERER_SOFTWARE);
}

Renderer::~Renderer() {
  for (auto& [number, page] : _reading) SDL_FreeSurface(page.get());
  for (auto& [number, texture] : _textures)
    if (texture.sdl) SDL_DestroyTexture(texture.sdl);
  if (_still) SDL_DestroyTexture(_still);
}

bool Renderer::OnScreen(const DrawList& drawn, const Affine& toScreen, std::size_t quad) const {
  const DrawList::Vertex* corners = &drawn.Vertices()[quad * 4];
  Vec2 low = toScreen(corners[0].at), high = low;
  for (int i = 1; i < 4; ++i) {
    const Vec2 at = toScreen(corners[i].at);
    low = {std::min(low.x, at.x), std::min(low.y, at.y)};
    high = {std::max(high.x, at.x), std::max(high.y, at.y)};
  }
  return high.x > 0 && high.y > 0 && low.x < static_cast<float>(_width) &&
         low.y < static_cast<float>(_height);
}

// A page is read when one of its pictures is first seen: all that this frame needs, side by side.
void Renderer::ReadPages(const std::vector<Canvas*>& canvases) {
  for (Canvas* canvas : canvases)
    for (const DrawList::Run& run : canvas->Drawn().Runs()) {
      if (run.page < 0 || _painted.contains(run.page) || _textures[run.page].sdl) continue;
      std::size_t quad = static_cast<std::size_t>(run.firstIndex) / 6;
      const std::size_t end = quad + static_cast<std::size_t>(run.indexCount) / 6;
      while (quad < end && !OnScreen(canvas->Drawn(), canvas->ToScreen(), quad)) ++quad;
      if (quad == end) continue;
      std::future<SDL_Surface*>& page = _reading[run.page];
      if (!page.valid())
        page = std::async(std::launch::async, [file = _files.at(std::size_t(run.page)).string()] {
          return IMG_Load(file.c_str());
        });
    }
}

const Renderer::Texture& Renderer::PageOf(std::int32_t number) {
  Texture& texture = _textures[number];
  if (const auto painted = _painted.find(number); painted != _painted.end()) {
    const PixelPage& page = *painted->second;
    if (texture.sdl && texture.size.y != static_cast<float>(page.height)) {  // it has grown
      SDL_DestroyTexture(texture.sdl);
      texture = {};
    }
    if (!texture.sdl) {
      texture.sdl = Checked(SDL_CreateTexture(&_sdl, _hasCard ? SDL_PIXELFORMAT_RGBA32 : kWithoutCard,
                                              SDL_TEXTUREACCESS_STATIC, page.width, page.height));
      texture.size = {static_cast<float>(page.width), static_cast<float>(page.height)};
    }
    if (texture.version != page.version) {
      const PixelPage::Rows rows = page.PaintedSince(texture.version);
      const SDL_Rect area{0, rows.from, page.width, rows.to - rows.from};
      const std::size_t first = static_cast<std::size_t>(rows.from) * page.width;
      const int row = page.width * 4;
      if (_hasCard) {
        SDL_UpdateTexture(texture.sdl, &area, page.pixels.data() + first, row);
      } else {
        std::vector<std::uint32_t> pixels(static_cast<std::size_t>(area.h) * page.width);
        SDL_ConvertPixels(area.w, area.h, SDL_PIXELFORMAT_RGBA32, page.pixels.data() + first, row,
                          kWithoutCard, pixels.data(), row);
        SDL_UpdateTexture(texture.sdl, &area, pixels.data(), row);
      }
      texture.version = page.version;
    }
  } else if (!texture.sdl && number >= 0) {
    const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface(
        _reading.extract(number).mapped().get(), SDL_FreeSurface);
    if (!surface)
      throw std::runtime_error(_files[std::size_t(number)].string() + " can't be read: " + IMG_GetError());
    texture.sdl = Checked(SDL_CreateTextureFromSurface(&_sdl, surface.get()));
    texture.size = {static_cast<float>(surface->w), static_cast<float>(surface->h)};
  }
  return texture;
}

bool Renderer::Changed(const std::vector<Canvas*>& canvases) {
  bool changed = _stale || canvases.size() != _shown.size();
  _shown.resize(canvases.size());
  for (std::size_t i = 0; i < canvases.size(); ++i) {
    canvases[i]->Drawn();
    const std::pair<const Canvas*, std::uint64_t> now(canvases[i], canvases[i]->Version());
    changed = changed || _shown[i] != now;
    _shown[i] = now;
  }
  return changed;
}

// Canvas coordinates become pixels from the top.
void Renderer::Add(Canvas& canvas) {
  const DrawList& drawn = canvas.Drawn();
  const Affine& toScreen = canvas.ToScreen();
  const auto height = static_cast<float>(_height);
  for (const DrawList::Run& run : drawn.Runs()) {
    Piece piece{run.page, run.blend,    run.clipped,
                {},       _now.Quads(), static_cast<std::size_t>(run.indexCount) / 6};
    if (run.clipped) {
      const Vec2 low = toScreen(run.clip.min), high = toScreen(run.clip.Max());
      const int left = static_cast<int>(std::floor(low.x)),
                top = static_cast<int>(std::floor(height - high.y));
      piece.clip = {left, top, static_cast<int>(std::ceil(high.x)) - left,
                    static_cast<int>(std::ceil(height - low.y)) - top};
      if (piece.clip.w <= 0 || piece.clip.h <= 0) continue;
    }
    // Runs are made of whole quads in order, so their vertices are too.
    const std::size_t first = static_cast<std::size_t>(run.firstIndex) / 6, end = first + piece.count;
    for (std::size_t quad = first; quad < end; ++quad) {
      if (!OnScreen(drawn, toScreen, quad)) continue;
      const Vec2 size = PageOf(run.page).size;
      for (std::size_t i = quad * 4; i < quad * 4 + 4; ++i) {
        const DrawList::Vertex& vertex = drawn.Vertices()[i];
        const Vec2 at = toScreen(vertex.at);
        _now.vertices.push_back({{at.x, height - at.y},
                                 {vertex.color.r, vertex.color.g, vertex.color.b, vertex.color.a},
                                 {vertex.onPage.x / size.x, vertex.onPage.y / size.y}});
      }
    }
    piece.count = _now.Quads() - piece.first;
    if (piece.count > 0) _now.pieces.push_back(piece);
  }
}

// How many quads at the back are those of the last picture.
std::size_t Renderer::SameAsBefore() const {
  const std::size_t pieces = std::min(_now.pieces.size(), _before.pieces.size());
  for (std::size_t i = 0; i < pieces; ++i) {
    const Piece &now = _now.pieces[i], &before = _before.pieces[i];
    if (now.first != before.first || !now.Alike(before)) return std::min(now.first, before.first);
    const std::size_t count = std::min(now.count, before.count);
    for (std::size_t quad = now.first; quad < now.first + count; ++quad)
      if (std::memcmp(&_now.vertices[quad * 4], &_before.vertices[quad * 4], sizeof(SDL_Vertex) * 4) != 0)
        return quad;
    if (now.count != before.count) return now.first + count;
  }
  return std::min(_now.Quads(), _before.Quads());
}

void Renderer::DrawQuads(std::size_t from, std::size_t to) {
  while (_corners.size() < _now.Quads() * 6) {
    const auto first = static_cast<int>(_corners.size() / 6 * 4);
    for (const int corner : {0, 1, 2, 0, 2, 3}) _corners.push_back(first + corner);
  }
  for (const Piece& piece : _now.pieces) {
    const std::size_t first = std::max(from, piece.first), end = std::min(to, piece.first + piece.count);
    if (first >= end) continue;
    if (piece.clipped) SDL_RenderSetClipRect(&_sdl, &piece.clip);
    const Texture& texture = PageOf(piece.page);
    const SDL_BlendMode blend = piece.blend == Blend::Additive ? SDL_BLENDMODE_ADD : SDL_BLENDMODE_BLEND;
    if (texture.sdl) {
      SDL_SetTextureBlendMode(texture.sdl, blend);
    } else {
      SDL_SetRenderDrawBlendMode(&_sdl, blend);
    }
    const auto triangles = [&](std::size_t start, std::size_t count) {
      SDL_RenderGeometry(&_sdl, texture.sdl, &_now.vertices[start * 4], static_cast<int>(count * 4),
                         _corners.data(), static_cast<int>(count * 6));
    };
    if (_hasCard) {
      triangles(first, end - first);
    } else {
      for (std::size_t quad = first; quad < end; ++quad) {
        const SDL_Vertex* corners = &_now.vertices[quad * 4];
        if (Upright(corners)) {
          CopyUpright(&_sdl, texture.sdl, texture.size, _painted.contains(piece.page), corners);
        } else {
          triangles(quad, 1);
        }
      }
    }
    if (piece.clipped) SDL_RenderSetClipRect(&_sdl, nullptr);
  }
}

void Renderer::Clear() {
  SDL_SetRenderDrawColor(&_sdl, 0, 0, 0, 255);
  SDL_RenderClear(&_sdl);
}

void Renderer::Keep(std::size_t quads) {
  if (!_still) {
    _still = SDL_CreateTexture(&_sdl, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_TARGET, _width, _height);
    if (!_still) return;  // then everything is drawn each time
    SDL_SetTextureBlendMode(_still, SDL_BLENDMODE_NONE);
  }
  SDL_SetRenderTarget(&_sdl, _still);
  if (_kept == 0) Clear();
  DrawQuads(_kept, quads);
  SDL_SetRenderTarget(&_sdl, nullptr);
  _kept = quads;
}

bool Renderer::Draw(const std::vector<Canvas*>& canvases) {
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(&_sdl, &width, &height);
  if (width != _width || height != _height) {
    _width = width;
    _height = height;
    if (_still) SDL_DestroyTexture(std::exchange(_still, nullptr));
    _stale = true;
  }
  if (!Changed(canvases)) return false;

  std::swap(_now, _before);
  _now.vertices.clear();
  _now.pieces.clear();
  ReadPages(canvases);
  for (Canvas* canvas : canvases) Add(*canvas);

  const std::size_t same = std::exchange(_stale, false) ? 0 : SameAsBefore();
  if (same < _kept) _kept = 0;
  _steady = _frames == 0 ? same : std::min(_steady, same);
  if (++_frames >= kFramesToTrust) {
    _frames = 0;
    if (_steady > _kept) Keep(_steady);
  }
  if (_kept > 0) {
    SDL_RenderCopy(&_sdl, _still, nullptr, nullptr);
  } else {
    Clear();
  }
  DrawQuads(_kept, _now.Quads());
  return true;
}

void Renderer::SavePicture(const std::filesystem::path& file) {
  const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> picture(
      SDL_CreateRGBSurfaceWithFormat(0, _width, _height, 24, SDL_PIXELFORMAT_RGB24), SDL_FreeSurface);
  if (!picture ||
      SDL_RenderReadPixels(&_sdl, nullptr, SDL_PIXELFORMAT_RGB24, picture->pixels, picture->pitch) != 0 ||
      IMG_SavePNG(picture.get(), file.c_str()) != 0)
    throw std::runtime_error("The picture " + file.string() + " can't be written: " + SDL_GetError());
}

}  // namespace varnholt
