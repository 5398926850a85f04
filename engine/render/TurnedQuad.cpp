#include "engine/render/TurnedQuad.h"

#include <algorithm>
#include <cmath>

namespace varnholt {
namespace {

constexpr float kMost = 0x1p29f;  // SDL counts in quarters of a pixel

SDL_Vertex Between(const SDL_Vertex& a, const SDL_Vertex& b) {
  const auto mean = [](Uint8 one, Uint8 other) { return static_cast<Uint8>((one + other) / 2); };
  return {{(a.position.x + b.position.x) / 2, (a.position.y + b.position.y) / 2},
          {mean(a.color.r, b.color.r), mean(a.color.g, b.color.g), mean(a.color.b, b.color.b),
           mean(a.color.a, b.color.a)},
          {(a.tex_coord.x + b.tex_coord.x) / 2, (a.tex_coord.y + b.tex_coord.y) / 2}};
}

}  // namespace

void DrawTurned(SDL_Renderer& sdl, SDL_Texture* page, const std::array<SDL_Vertex, 4>& corners) {
  const auto& [a, b, c, d] = corners;
  const float area = std::abs((b.position.x - a.position.x) * (d.position.y - a.position.y) -
                              (b.position.y - a.position.y) * (d.position.x - a.position.x));
  int width = 0, height = 0;
  if (page) SDL_QueryTexture(page, nullptr, nullptr, &width, &height);
  float farthest = 255;  // colours are counted alike
  for (const SDL_Vertex& corner : corners)
    farthest = std::max({farthest, corner.tex_coord.x * static_cast<float>(width),
                         corner.tex_coord.y * static_cast<float>(height)});
  if (!(area * farthest >= kMost)) {
    // One after the other: after a quarter turn SDL would take both together for a picture that stands
    // upright.
    constexpr int kTriangles[2][3] = {{0, 1, 2}, {0, 2, 3}};
    for (const auto& triangle : kTriangles) SDL_RenderGeometry(&sdl, page, corners.data(), 4, triangle, 3);
    return;
  }
  const SDL_Vertex ab = Between(a, b), bc = Between(b, c), cd = Between(c, d), da = Between(d, a),
                   middle = Between(a, c);
  DrawTurned(sdl, page, {a, ab, middle, da});
  DrawTurned(sdl, page, {ab, b, bc, middle});
  DrawTurned(sdl, page, {middle, bc, c, cd});
  DrawTurned(sdl, page, {da, middle, cd, d});
}

}  // namespace varnholt
