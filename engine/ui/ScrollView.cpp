#include "engine/ui/ScrollView.h"

#include <algorithm>
#include <cmath>

#include "engine/scene/Node.h"
#include "engine/ui/LayoutGroup.h"

namespace varnholt {

void ScrollView::OnAdded() {
  _content = Owner().Find("Content");
  // It hangs on the window's upper or left edge: its position is how far it was moved.
  Vec2 from = _content->AnchorMin(), to = _content->AnchorMax(), pivot = _content->Pivot();
  if (_along == Along::Y) {
    from.y = to.y = pivot.y = 1;
  } else {
    from.x = to.x = pivot.x = 0;
  }
  _content->SetAnchors(from, to);
  _content->SetPivot(pivot);
}

// Content shorter than the window stays at its top; sideways it lies in the middle.
Vec2 ScrollView::Clamped(Vec2 place) const {
  const Vec2 hidden = _content->Area().size - Owner().Area().size;
  if (_along == Along::Y) return {_content->Position().x, std::clamp(place.y, 0.f, std::max(0.f, hidden.y))};
  return {hidden.x < 0 ? -hidden.x / 2 : std::clamp(place.x, -hidden.x, 0.f), _content->Position().y};
}

void ScrollView::Place(Vec2 place) {
  const Vec2 reached = Clamped(place);
  if ((_along == Along::Y ? reached.y != place.y : reached.x != place.x)) Stop();
  _content->SetPosition(reached);
}

void ScrollView::OnDrag(Vec2 moved) { Place(_content->Position() + moved); }

Vec2 ScrollView::PlaceFor(const Node& child, float offset) const {
  LayoutGroup::RebuildAll(*_content);  // the child may be new
  const Rect own = child.Area(), all = _content->Area();
  const Affine toContent = _content->ToCanvas().Inverse() * child.ToCanvas();
  const Vec2 corner = toContent({own.min.x, own.Max().y});
  return Clamped({all.min.x - corner.x + offset, all.Max().y - corner.y + offset});
}

void ScrollView::OnEndDrag(Vec2 speed) {
  _speed = _along == Along::Y ? Vec2{0, speed.y} : Vec2{speed.x, 0};
  if (!_hasPages) return;
  constexpr float kCarriesOn = 0.2f;  // seconds
  _page = PageAt(_content->Position() + _speed * kCarriesOn);
  _speed = {};
}

// The one that begins closest to the window's edge when the content is there.
std::ptrdiff_t ScrollView::PageAt(Vec2 place) const {
  const auto& pages = _content->Children();
  const auto distance = [this, place](const auto& page) {
    const Vec2 off = PlaceFor(*page) - place;
    return std::hypot(off.x, off.y);
  };
  return std::ranges::min_element(pages, {}, distance) - pages.begin();
}

void ScrollView::TurnPage(std::ptrdiff_t by) {
  const std::ptrdiff_t open = _page == kNone ? PageAt(_content->Position()) : _page;
  _page = std::clamp(open + by, std::ptrdiff_t{0}, std::ssize(_content->Children()) - 1);
}

void ScrollView::Update(float seconds) {
  if (_page != kNone) {
    const Vec2 left =
        PlaceFor(*_content->Children().at(static_cast<std::size_t>(_page))) - _content->Position();
    const bool arrives = std::hypot(left.x, left.y) < 1;
    _content->SetPosition(_content->Position() + left * (arrives ? 1 : 1 - std::exp(-14 * seconds)));
    if (arrives) _page = kNone;
    return;
  }
  if (_speed == Vec2{}) return;
  const Vec2 moved = _speed * seconds;
  _speed = _speed * std::exp(-4 * seconds);
  if (std::hypot(_speed.x, _speed.y) < 20) Stop();
  OnDrag(moved);
}

// The content may have become shorter.
void ScrollView::LateUpdate(float) { _content->SetPosition(Clamped(_content->Position())); }

}  // namespace varnholt
