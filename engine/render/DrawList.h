#pragma once
#include <cstdint>
#include <vector>

#include "engine/math/Affine.h"
#include "engine/math/Rect.h"
#include "engine/render/Color.h"
#include "engine/render/Sprite.h"

namespace varnholt {

enum class Blend : std::int32_t { Normal = 0, Additive = 1 };

// What a frame shows, back to front: runs of triangles that share a page, a clip and a way of blending.
// Components add to it in the coordinates of their canvas (y up); the renderer turns them into pixels.
class DrawList {
 public:
  struct Vertex {
    Vec2 at;
    Vec2 onPage;  // in the page's pixels
    Color color;
  };
  struct Run {
    std::int32_t page = -1;  // -1: plain colour
    Blend blend = Blend::Normal;
    bool clipped = false;
    Rect clip;
    std::int32_t firstIndex = 0, indexCount = 0;
  };

  void Clear();
  // Stretched over `area` (its own coordinates, placed by `where`), keeping the sprite's border unstretched.
  void Picture(const Sprite& sprite, const Rect& area, const Affine& where, Color color,
               Blend blend = Blend::Normal);
  // Part of a page, from its top left corner; letters and filled pictures use it.
  void Quad(std::int32_t page, const Rect& onPage, const Rect& area, const Affine& where, Color color,
            Blend blend = Blend::Normal);
  // A slice of it, clockwise from the top, as clocks and cooldowns show it. `share` is 0..1.
  void Pie(const Sprite& sprite, const Rect& area, const Affine& where, float share, Color color,
           Blend blend = Blend::Normal);
  void Box(const Rect& area, const Affine& where, Color color);
  // Clips what follows to a rectangle in canvas coordinates, within the clip that already holds.
  void PushClip(const Rect& clip);
  void PopClip();

  const std::vector<Vertex>& Vertices() const { return _vertices; }
  const std::vector<std::int32_t>& Indices() const { return _indices; }
  const std::vector<Run>& Runs() const { return _runs; }

 private:
  Run& RunFor(std::int32_t page, Blend blend);
  std::vector<Vertex> _vertices;
  std::vector<std::int32_t> _indices;
  std::vector<Run> _runs;
  std::vector<Rect> _clips;
};

}  // namespace varnholt
