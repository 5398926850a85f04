#pragma once
#include <cmath>
#include <cstddef>
#include <cstdint>

#include "engine/input/Touchable.h"

namespace varnholt {

// A window onto its child "Content", which a finger moves along. It keeps its speed for a while and stops at
// the ends.
class ScrollView final : public Touchable {
 public:
  enum class Along : std::int32_t { X, Y };
  // With pages it comes to rest only where one of them, a child of the content, begins.
  explicit ScrollView(Along along = Along::Y, bool hasPages = false) : _along(along), _hasPages(hasPages) {
    WantFrames();
  }

  Node& Content() const { return *_content; }
  void ScrollTo(const Node& child) { Stop(), Place(PlaceFor(child)); }
  void ScrollToTop() { Stop(), Place({}); }
  // Where the content has to be for a child to stand at the window's upper (left) edge, `offset` units
  // further up (right), or as close to it as the content allows. For a tween: Stop(), then move Content()
  // there.
  Vec2 PlaceFor(const Node& child, float offset = 0) const;
  void Stop() {
    _speed = {};
    _page = kNone;
  }
  void TurnPage(std::ptrdiff_t by);  // to the next one (1) or the one before (-1)

  void OnAdded() override;  // the node has its children by then
  bool ReachesOut() const override { return false; }
  bool TakesDrags() const override { return true; }
  bool MovesAlong(Vec2 dragged) const override {
    return (std::abs(dragged.x) > std::abs(dragged.y)) == (_along == Along::X);
  }
  void OnPointerDown() override { Stop(); }
  void OnDrag(Vec2 moved) override;
  void OnEndDrag(Vec2 speed) override;

 private:
  void Update(float seconds) override;
  void LateUpdate(float) override;
  Vec2 Clamped(Vec2 place) const;
  void Place(Vec2 place);
  std::ptrdiff_t PageAt(Vec2 place) const;

  const Along _along;
  const bool _hasPages;
  Node* _content = nullptr;
  Vec2 _speed;  // units in a second
  static constexpr std::ptrdiff_t kNone = -1;
  std::ptrdiff_t _page = kNone;  // that it is turning to
};

}  // namespace varnholt
