#pragma once
#include <cstdint>

#include "engine/math/Vec2.h"
#include "engine/scene/Component.h"

namespace varnholt {

// Puts the visible children of its node in order: beside each other, below each other or both. It notices by
// itself when their sizes or their number change.
class LayoutGroup final : public Component {
 public:
  struct Rules {
    std::int32_t columns = 1;  // 0: all in one row
    Vec2 gap;
    Vec2 padding;  // left and right, top and bottom
    // Where there is room, the whole stands there, and each child in its cell: 0..1 from the bottom left
    // corner.
    Vec2 align{0, 1};
    bool fit = false;  // the node becomes as large as its content
  };
  explicit LayoutGroup(const Rules& rules) : _rules(rules) { WantFrames(); }
  void Rebuild();
  // For those who can't wait for the end of the frame: all below a node stands where it belongs.
  static void RebuildAll(Node& node);
  // For what changed its size after the frame's layout: the one around it follows at once.
  static void RebuildAround(Node& node);

 private:
  void LateUpdate(float) override;
  std::uint64_t Seen() const;  // changes with whatever makes a new layout necessary
  Rules _rules;
  std::uint64_t _built = 0;
};

}  // namespace varnholt
