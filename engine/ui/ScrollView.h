#pragma once
#include "engine/input/Touchable.h"

namespace varnholt {

// A window onto its child "Content", which a finger moves up and down. It keeps its speed for a while and
// stops at the ends.
class ScrollView final : public Touchable {
 public:
  ScrollView() { WantFrames(); }
  bool ReachesOut() const override { return false; }
  bool TakesDrags() const override { return true; }
  void OnPointerDown() override { _speed = 0; }
  void OnDrag(Vec2 moved) override { Move(moved.y); }
  void OnEndDrag(Vec2 speed) override { _speed = speed.y; }
  void ScrollTo(const Node& child);  // its upper edge at the window's, as far as there is content
  void ScrollToTop();

 private:
  void Update(float seconds) override;
  void Move(float up);
  Node& Content() const;
  float _speed = 0;
};

}  // namespace varnholt
