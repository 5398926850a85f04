#include "engine/render/PictureCopier.h"

#include <algorithm>
#include <cmath>

namespace varnholt {
namespace {

constexpr int kSide = 512;  // pixels of the largest piece

bool Contains(const SDL_Rect& area, const SDL_Rect& part) {
  return part.x >= area.x && part.y >= area.y && part.x + part.w <= area.x + area.w &&
         part.y + part.h <= area.y + area.h;
}

}  // namespace

PictureCopier::~PictureCopier() {
  if (_scaled) SDL_DestroyTexture(_scaled);
}

void PictureCopier::Copy(SDL_Texture* texture, Vec2 pageSize, bool letters, const SDL_Vertex* quad,
                         const SDL_Rect& seen) {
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
    SDL_SetRenderDrawColor(&_sdl, color.r, color.g, color.b, color.a);
    SDL_RenderFillRect(&_sdl, &to);
    return;
  }
  const auto [u, across] = between(one.tex_coord.x, other.tex_coord.x, pageSize.x);
  const auto [v, down] = between(one.tex_coord.y, other.tex_coord.y, pageSize.y);
  const SDL_Rect from{u, v, std::max(across, 1), std::max(down, 1)};
  // Letters are drawn for this screen: whole pixels keep them sharp, and cost a third of scaled ones.
  if (letters && std::abs(width - across) <= 1 && std::abs(height - down) <= 1) {
    to.w = from.w;
    to.h = from.h;
  }
  const auto mirrored = [](float a, float b, float u, float v) { return (a < b) != (u < v); };
  int flip = SDL_FLIP_NONE;
  if (mirrored(one.position.x, other.position.x, one.tex_coord.x, other.tex_coord.x))
    flip |= SDL_FLIP_HORIZONTAL;
  if (mirrored(one.position.y, other.position.y, one.tex_coord.y, other.tex_coord.y))
    flip |= SDL_FLIP_VERTICAL;
  const auto turned = static_cast<SDL_RendererFlip>(flip);
  if ((to.w != from.w || to.h != from.h) && !Contains(seen, to)) {
    CopyScaled(*texture, from, to, turned, color, seen);
    return;
  }
  SDL_SetTextureColorMod(texture, color.r, color.g, color.b);
  SDL_SetTextureAlphaMod(texture, color.a);
  if (flip == SDL_FLIP_NONE) {
    SDL_RenderCopy(&_sdl, texture, &from, &to);
  } else {
    SDL_RenderCopyEx(&_sdl, texture, &from, &to, 0, nullptr, turned);
  }
}

// SDL scales all of what sticks out of the screen, and distorts what is clipped. So only those pieces are
// scaled that are seen, each with a little around it, and then cut out.
void PictureCopier::CopyScaled(SDL_Texture& texture, const SDL_Rect& from, const SDL_Rect& to,
                               SDL_RendererFlip flip, SDL_Color color, const SDL_Rect& seen) {
  if (!_scaled)
    _scaled = SDL_CreateTexture(&_sdl, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_TARGET, kSide, kSide);
  if (!_scaled) return;
  SDL_Texture* const target = SDL_GetRenderTarget(&_sdl);
  SDL_Rect clip;
  SDL_RenderGetClipRect(&_sdl, &clip);
  SDL_BlendMode blend = SDL_BLENDMODE_BLEND;
  SDL_GetTextureBlendMode(&texture, &blend);
  SDL_SetTextureBlendMode(&texture, SDL_BLENDMODE_NONE);
  SDL_SetTextureColorMod(&texture, 255, 255, 255);
  SDL_SetTextureAlphaMod(&texture, 255);
  SDL_SetTextureBlendMode(_scaled, blend);
  SDL_SetTextureColorMod(_scaled, color.r, color.g, color.b);
  SDL_SetTextureAlphaMod(_scaled, color.a);

  const auto placed = [&](const SDL_Rect& part) {  // within the whole picture
    const int left = part.x * to.w / from.w, top = part.y * to.h / from.h;
    return SDL_Rect{left, top, (part.x + part.w) * to.w / from.w - left,
                    (part.y + part.h) * to.h / from.h - top};
  };
  const auto step = [](int size, int shown) {
    return shown <= kSide ? size : std::max(1, size * (kSide / 2) / shown);
  };
  const SDL_Rect whole{0, 0, from.w, from.h};
  const int across = step(from.w, to.w), down = step(from.h, to.h);
  for (int v = 0; v < from.h; v += down)
    for (int u = 0; u < from.w; u += across) {
      const SDL_Rect piece{u, v, std::min(across, from.w - u), std::min(down, from.h - v)};
      const SDL_Rect part = placed(piece);
      const SDL_Rect place{to.x + (flip & SDL_FLIP_HORIZONTAL ? to.w - part.x - part.w : part.x),
                           to.y + (flip & SDL_FLIP_VERTICAL ? to.h - part.y - part.h : part.y), part.w,
                           part.h};
      SDL_Rect shown;
      if (!SDL_IntersectRect(&place, &seen, &shown)) continue;

      SDL_Rect around{u - 1, v - 1, piece.w + 2, piece.h + 2};
      SDL_IntersectRect(&around, &whole, &around);
      const SDL_Rect larger = placed(around);
      const int left = shown.x - place.x, top = shown.y - place.y;
      SDL_Rect scaled{0, 0, larger.w, larger.h};
      SDL_Rect cut{part.x - larger.x + (flip & SDL_FLIP_HORIZONTAL ? part.w - left - shown.w : left),
                   part.y - larger.y + (flip & SDL_FLIP_VERTICAL ? part.h - top - shown.h : top), shown.w,
                   shown.h};
      // A single pixel may fill more than there is room for: it is the same all over.
      if (larger.w > kSide) {
        around.x = piece.x, around.w = piece.w;
        cut.x = 0, cut.w = scaled.w = 1;
      }
      if (larger.h > kSide) {
        around.y = piece.y, around.h = piece.h;
        cut.y = 0, cut.h = scaled.h = 1;
      }
      const SDL_Rect source{from.x + around.x, from.y + around.y, around.w, around.h};
      SDL_SetRenderTarget(&_sdl, _scaled);
      SDL_RenderCopy(&_sdl, &texture, &source, &scaled);
      SDL_SetRenderTarget(&_sdl, target);
      SDL_RenderCopyEx(&_sdl, _scaled, &cut, &shown, 0, nullptr, flip);
    }
  SDL_SetTextureBlendMode(&texture, blend);
  if (clip.w > 0) SDL_RenderSetClipRect(&_sdl, &clip);
}

}  // namespace varnholt
