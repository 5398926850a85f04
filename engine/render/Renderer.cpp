#include "engine/render/Renderer.h"

#include <SDL_image.h>
#include <algorithm>
#include <cmath>
#include <map>
#include <memory>
#include <stdexcept>

#include "engine/render/TurnedQuad.h"
#include "engine/scene/Canvas.h"

namespace varnholt {
namespace {

constexpr std::int32_t kFramesToTrust = 6;     // what stood still so long is worth keeping
constexpr std::int32_t kFramesRestless = 300;  // what has moved will soon move again

bool HasCard(SDL_Renderer& sdl) {
  SDL_RendererInfo info;
  SDL_GetRendererInfo(&sdl, &info);
  return !(info.flags & SDL_RENDERER_SOFTWARE);
}

// Whether the quad is a whole rectangle whose picture stands on its foot or on its head. After a quarter turn
// its sides are parallel to the screen's, too.
bool Upright(const SDL_Vertex* quad) {
  const SDL_FPoint &a = quad[0].position, &b = quad[1].position, &c = quad[2].position, &d = quad[3].position;
  return a.y == b.y && b.x == c.x && c.y == d.y && d.x == a.x;
}

bool Touches(const SDL_Vertex* quad, const SDL_Rect& area) {
  float left = quad[0].position.x, right = left, top = quad[0].position.y, bottom = top;
  for (int i = 1; i < 4; ++i) {
    left = std::min(left, quad[i].position.x);
    right = std::max(right, quad[i].position.x);
    top = std::min(top, quad[i].position.y);
    bottom = std::max(bottom, quad[i].position.y);
  }
  return left < static_cast<float>(area.x + area.w) && right > static_cast<float>(area.x) &&
         top < static_cast<float>(area.y + area.h) && bottom > static_cast<float>(area.y);
}

}  // namespace

Renderer::Renderer(SDL_Renderer& sdl, const Atlas& atlas)
    : _sdl(sdl), _hasCard(HasCard(sdl)), _copier(sdl), _pages(sdl, _hasCard, atlas.Pages()) {
  SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
}

Renderer::~Renderer() { Forget(); }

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

// All pages that this frame needs are read side by side.
void Renderer::ReadPages(const std::vector<Canvas*>& canvases) {
  std::map<std::int32_t, float> wanted;
  for (Canvas* canvas : canvases) {
    const DrawList& drawn = canvas->Drawn();
    const Affine& toScreen = canvas->ToScreen();
    const Vec2 unit = toScreen({1, 0}) - toScreen({0, 0});
    for (const DrawList::Run& run : drawn.Runs()) {
      if (_pages.IsFine(run.page)) continue;
      std::size_t quad = static_cast<std::size_t>(run.firstIndex) / 6;
      const std::size_t end = quad + static_cast<std::size_t>(run.indexCount) / 6;
      while (quad < end && !OnScreen(drawn, toScreen, quad)) ++quad;
      if (quad < end) wanted[run.page] = std::max(wanted[run.page], std::hypot(unit.x, unit.y));
    }
  }
  for (const auto& [page, pixelsPerUnit] : wanted) _pages.Want(page, pixelsPerUnit);
}

bool Renderer::Changed(const std::vector<Canvas*>& canvases) {
  _stale = _pages.TakeFiner() || _stale;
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

void Renderer::DrawQuads(std::size_t from, std::size_t to, const SDL_Rect* within) {
  while (_corners.size() < _now.Count() * 6) {
    const auto first = static_cast<int>(_corners.size() / 6 * 4);
    for (const int corner : {0, 1, 2, 0, 2, 3}) _corners.push_back(first + corner);
  }
  const SDL_Rect screen{0, 0, _width, _height};
  for (const ScreenQuads::Piece& piece : _now.pieces) {
    const std::size_t first = std::max(from, piece.first), end = std::min(to, piece.first + piece.count);
    if (first >= end) continue;
    SDL_Rect seen = within ? *within : screen;
    if (piece.clipped && !SDL_IntersectRect(&piece.clip, &seen, &seen)) continue;
    if (piece.clipped || within) SDL_RenderSetClipRect(&_sdl, &seen);
    const PageTextures::Texture& texture = _pages.Of(piece.page);
    if (!texture.sdl && piece.page >= 0) continue;  // nothing on it has been seen yet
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
    if (_hasCard && !within) {
      triangles(first, end - first);
    } else {
      for (std::size_t quad = first; quad < end; ++quad) {
        const SDL_Vertex* corners = &_now.vertices[quad * 4];
        if (!Touches(corners, seen)) continue;
        if (!_hasCard && Upright(corners)) {
          _copier.Copy(texture.sdl, texture.size * texture.detail, _pages.IsPainted(piece.page), corners,
                       seen);
        } else if (!_hasCard) {
          DrawTurned(_sdl, texture.sdl, {corners[0], corners[1], corners[2], corners[3]});
        } else {
          triangles(quad, 1);
        }
      }
    }
    if (piece.clipped || within) SDL_RenderSetClipRect(&_sdl, nullptr);
  }
}

void Renderer::Clear() {
  SDL_SetRenderDrawColor(&_sdl, 0, 0, 0, 255);
  SDL_RenderClear(&_sdl);
}

SDL_Texture* Renderer::NewScreen() const {
  SDL_Texture* screen =
      SDL_CreateTexture(&_sdl, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_TARGET, _width, _height);
  if (screen) SDL_SetTextureBlendMode(screen, SDL_BLENDMODE_NONE);
  return screen;
}

void Renderer::Forget() {
  for (SDL_Texture*& screen : _screens)
    if (screen) SDL_DestroyTexture(std::exchange(screen, nullptr));
  _kept = 0;
}

// The camera moves on: what is kept goes along, and only what comes into sight at the edges is drawn.
void Renderer::Scroll(SDL_Point by) {
  if (!_screens[1] && !(_screens[1] = NewScreen())) {
    _kept = 0;
    return;
  }
  SDL_SetRenderTarget(&_sdl, _screens[1]);
  const SDL_Rect to{by.x, by.y, _width, _height};
  SDL_RenderCopy(&_sdl, _screens[0], nullptr, &to);
  std::swap(_screens[0], _screens[1]);
  const int width = std::min(std::abs(by.x), _width), height = std::min(std::abs(by.y), _height);
  for (const SDL_Rect& edge :
       {SDL_Rect{by.x > 0 ? 0 : _width - width, 0, width, _height},
        SDL_Rect{by.x > 0 ? width : 0, by.y > 0 ? 0 : _height - height, _width - width, height}}) {
    if (edge.w <= 0 || edge.h <= 0) continue;
    SDL_SetRenderDrawBlendMode(&_sdl, SDL_BLENDMODE_NONE);
    SDL_SetRenderDrawColor(&_sdl, 0, 0, 0, 255);
    SDL_RenderFillRect(&_sdl, &edge);
    DrawQuads(0, _kept, &edge);
  }
  SDL_SetRenderTarget(&_sdl, nullptr);
}

void Renderer::Keep(std::size_t quads) {
  if (!_screens[0] && !(_screens[0] = NewScreen())) return;  // then everything is drawn each time
  SDL_SetRenderTarget(&_sdl, _screens[0]);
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
    Forget();
    _stale = true;
  }
  if (!Changed(canvases)) return false;

  std::swap(_now, _before);
  _now.Clear();
  ReadPages(canvases);
  for (Canvas* canvas : canvases) _now.Add(*canvas, _height, _pages);

  const SDL_Point moved = _now.MovedSince(_before);
  const std::size_t same = std::exchange(_stale, false) ? 0 : _now.SameAs(_before, moved);
  if (same < _kept) {
    const bool most = same > _kept / 2;
    _kept = 0;
    if (most) {  // something in front has begun to move; what lies behind it stays
      Keep(same);
      _restless = same;
      _framesRestless = kFramesRestless;
    }
  } else if (_kept > 0 && (moved.x != 0 || moved.y != 0)) {
    Scroll(moved);
  }
  _framesRestless = std::max(_framesRestless - 1, 0);
  _steady = _frames == 0 ? same : std::min(_steady, same);
  if (++_frames >= kFramesToTrust) {
    _frames = 0;
    const std::size_t keep = _framesRestless > 0 ? std::min(_steady, _restless) : _steady;
    if (keep > _kept) Keep(keep);
  }
  if (_kept > 0) {
    SDL_RenderCopy(&_sdl, _screens[0], nullptr, nullptr);
  } else {
    Clear();
  }
  DrawQuads(_kept, _now.Count());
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
