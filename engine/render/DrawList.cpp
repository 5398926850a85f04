#include "engine/render/DrawList.h"

#include <algorithm>
#include <array>

namespace varnholt {

void DrawList::Clear() {
  _vertices.clear();
  _indices.clear();
  _runs.clear();
  _clips.clear();
}

DrawList::Run& DrawList::RunFor(std::int32_t page, Blend blend) {
  const bool clipped = !_clips.empty();
  if (_runs.empty() || _runs.back().page != page || _runs.back().blend != blend ||
      _runs.back().clipped != clipped || (clipped && _runs.back().clip != _clips.back())) {
    Run run;
    run.page = page;
    run.blend = blend;
    run.clipped = clipped;
    if (clipped) run.clip = _clips.back();
    run.firstIndex = static_cast<std::int32_t>(_indices.size());
    _runs.push_back(run);
  }
  return _runs.back();
}

void DrawList::Quad(std::int32_t page, const Rect& onPage, const Rect& area, const Affine& where, Color color,
                    Blend blend) {
  if (color.a == 0 || area.size.x == 0 || area.size.y == 0) return;
  Run& run = RunFor(page, blend);
  const auto first = static_cast<std::int32_t>(_vertices.size());
  const Vec2 low = area.min, high = area.Max(), from = onPage.min, to = onPage.Max();
  // The page counts from its top, the canvas from its bottom.
  _vertices.push_back({where(low), {from.x, to.y}, color});
  _vertices.push_back({where({high.x, low.y}), to, color});
  _vertices.push_back({where(high), {to.x, from.y}, color});
  _vertices.push_back({where({low.x, high.y}), from, color});
  for (const std::int32_t corner : {0, 1, 2, 0, 2, 3}) _indices.push_back(first + corner);
  run.indexCount += 6;
}

void DrawList::Box(const Rect& area, const Affine& where, Color color) { Quad(-1, {}, area, where, color); }

void DrawList::Picture(const Sprite& sprite, const Rect& area, const Affine& where, Color color,
                       Blend blend) {
  const auto& border = sprite.border;
  if (border.left + border.right + border.bottom + border.top == 0) {
    Quad(sprite.page, sprite.onPage, area, where, color, blend);
    return;
  }
  // Nine parts: corners keep their size, edges stretch one way, the middle both. Borders shrink where there
  // is no room.
  const auto cuts = [](float from, float size, float first, float last) {
    const float fit = std::min(1.f, size / std::max(first + last, 0.001f));
    return std::array{from, from + first * fit, from + size - last * fit, from + size};
  };
  const Vec2 pixels{sprite.onPage.size.x / sprite.size.x, sprite.onPage.size.y / sprite.size.y};
  const auto x = cuts(area.min.x, area.size.x, border.left, border.right);
  const auto y = cuts(area.min.y, area.size.y, border.bottom, border.top);
  const auto u =
      cuts(sprite.onPage.min.x, sprite.onPage.size.x, border.left * pixels.x, border.right * pixels.x);
  const auto v =
      cuts(sprite.onPage.min.y, sprite.onPage.size.y, border.top * pixels.y, border.bottom * pixels.y);
  for (std::size_t row = 0; row < 3; ++row)
    for (std::size_t column = 0; column < 3; ++column)
      Quad(sprite.page, {{u[column], v[2 - row]}, {u[column + 1] - u[column], v[3 - row] - v[2 - row]}},
           {{x[column], y[row]}, {x[column + 1] - x[column], y[row + 1] - y[row]}}, where, color, blend);
}

void DrawList::PushClip(const Rect& clip) {
  _clips.push_back(_clips.empty() ? clip : clip.Intersection(_clips.back()));
}

void DrawList::PopClip() { _clips.pop_back(); }

}  // namespace varnholt
