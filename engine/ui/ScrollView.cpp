#include "engine/ui/ScrollView.h"

#include <algorithm>
#include <cmath>

#include "engine/scene/Node.h"

namespace varnholt {

Node& ScrollView::Content() const { return *Owner().Find("Content"); }

void ScrollView::Move(float up) {
  Node& content = Content();  // hangs on the window's upper edge
  const float most = std::max(0.f, content.Area().size.y - Owner().Area().size.y);
  const float to = std::clamp(content.Position().y + up, 0.f, most);
  if (to == 0 || to == most) _speed = 0;
  content.SetPosition({content.Position().x, to});
}

void ScrollView::ScrollTo(const Node& child) {
  const Vec2 top = Content().ToCanvas().Inverse()(child.ToCanvas()(child.Area().Max()));
  _speed = 0;
  Move(Content().Area().Max().y - top.y - Content().Position().y);
}

void ScrollView::ScrollToTop() { Move(-Content().Position().y); }

void ScrollView::Update(float seconds) {
  if (_speed == 0) return;
  Move(_speed * seconds);
  _speed *= std::exp(-4 * seconds);
  if (std::abs(_speed) < 20) _speed = 0;
}

}  // namespace varnholt
