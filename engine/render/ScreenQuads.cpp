#include "engine/render/ScreenQuads.h"

#include <algorithm>
#include <cmath>
#include <cstring>

#include "engine/scene/Canvas.h"

namespace varnholt {
namespace {

constexpr float kSamePlace = 0.01f;  // pixels; adding up is not exact

}  // namespace

bool ScreenQuads::Piece::Alike(const Piece& o) const {
  return page == o.page && blend == o.blend && clipped == o.clipped && SDL_RectEquals(&clip, &o.clip);
}

void ScreenQuads::Clear() {
  vertices.clear();
  pieces.clear();
}

void ScreenQuads::Add(Canvas& canvas, int screenHeight, PageTextures& pages) {
  const DrawList& drawn = canvas.Drawn();
  const Affine& toScreen = canvas.ToScreen();
  const auto height = static_cast<float>(screenHeight);
  for (const DrawList::Run& run : drawn.Runs()) {
    Piece piece{run.page, run.blend, run.clipped, {}, Count(), static_cast<std::size_t>(run.indexCount) / 6};
    if (run.clipped) {
      const Vec2 low = toScreen(run.clip.min), high = toScreen(run.clip.Max());
      const int left = static_cast<int>(std::floor(low.x)),
                top = static_cast<int>(std::floor(height - high.y));
      piece.clip = {left, top, static_cast<int>(std::ceil(high.x)) - left,
                    static_cast<int>(std::ceil(height - low.y)) - top};
      if (piece.clip.w <= 0 || piece.clip.h <= 0) continue;
    }
    const Vec2 size = pages.Of(run.page).size;
    // Runs are made of whole quads in order, so their vertices are too. What lies beside the screen is
    // listed, too: otherwise nobody could tell what went along with the camera.
    const std::size_t first = static_cast<std::size_t>(run.firstIndex) / 6 * 4;
    for (std::size_t i = first; i < first + piece.count * 4; ++i) {
      const DrawList::Vertex& vertex = drawn.Vertices()[i];
      const Vec2 at = toScreen(vertex.at);
      vertices.push_back({{at.x, height - at.y},
                          {vertex.color.r, vertex.color.g, vertex.color.b, vertex.color.a},
                          {vertex.onPage.x / size.x, vertex.onPage.y / size.y}});
    }
    pieces.push_back(piece);
  }
}

SDL_Point ScreenQuads::MovedSince(const ScreenQuads& before) const {
  if (vertices.empty() || before.vertices.empty()) return {};
  const SDL_FPoint &now = vertices[0].position, &was = before.vertices[0].position;
  const float x = std::round(now.x - was.x), y = std::round(now.y - was.y);
  if (std::abs(now.x - was.x - x) + std::abs(now.y - was.y - y) > kSamePlace) return {};
  return {static_cast<int>(x), static_cast<int>(y)};
}

std::size_t ScreenQuads::SameAs(const ScreenQuads& before, SDL_Point moved) const {
  const auto same = [&](const SDL_Vertex* now, const SDL_Vertex* was) {
    if (moved.x == 0 && moved.y == 0)
      return std::memcmp(now, was, sizeof(SDL_Vertex) * 4) == 0;  // NOLINT: there are no gaps in it
    for (int i = 0; i < 4; ++i)
      if (std::abs(now[i].position.x - was[i].position.x - static_cast<float>(moved.x)) > kSamePlace ||
          std::abs(now[i].position.y - was[i].position.y - static_cast<float>(moved.y)) > kSamePlace ||
          std::memcmp(&now[i].color, &was[i].color, sizeof(SDL_Color) + sizeof(SDL_FPoint)) != 0)
        return false;
    return true;
  };
  const std::size_t common = std::min(pieces.size(), before.pieces.size());
  for (std::size_t i = 0; i < common; ++i) {
    const Piece &now = pieces[i], &was = before.pieces[i];
    if (now.first != was.first || !now.Alike(was)) return std::min(now.first, was.first);
    const std::size_t count = std::min(now.count, was.count);
    for (std::size_t quad = now.first; quad < now.first + count; ++quad)
      if (!same(&vertices[quad * 4], &before.vertices[quad * 4])) return quad;
    if (now.count != was.count) return now.first + count;
  }
  return std::min(Count(), before.Count());
}

}  // namespace varnholt
