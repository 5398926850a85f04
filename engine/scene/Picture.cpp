#include "engine/scene/Picture.h"

#include <algorithm>

#include "engine/scene/Node.h"

namespace varnholt {

void Picture::OnAdded() {
  if (Owner().Size() != Vec2{} || Owner().AnchorMin() != Owner().AnchorMax()) return;
  Owner().SetSize(_sprite->size);
  Owner().SetPivot(_sprite->pivot);
}

void Picture::FollowSprite() {
  _follows = true;
  Owner().SetSize(_sprite->size);
  Owner().SetPivot(_sprite->pivot);
}

void Picture::Show(const Sprite& sprite) {
  if (_sprite == &sprite) return;
  _sprite = &sprite;
  if (_follows) FollowSprite();
  Owner().MarkChanged();
}
void Picture::SetColor(Color color) {
  if (_color == color) return;
  _color = color;
  Owner().MarkChanged();
}
void Picture::SetBlend(Blend blend) {
  if (_blend == blend) return;
  _blend = blend;
  Owner().MarkChanged();
}
void Picture::SetFlipped(bool flipped) {
  if (_flipped == flipped) return;
  _flipped = flipped;
  Owner().MarkChanged();
}
void Picture::SetFill(float fill) {
  fill = fill > 0 ? std::min(fill, 1.f) : 0;  // "no number" shows nothing
  if (_fill == fill) return;
  _fill = fill;
  Owner().MarkChanged();
}
void Picture::SetFillMethod(FillMethod method) {
  if (_method == method) return;
  _method = method;
  Owner().MarkChanged();
}

void Picture::Draw(DrawList& list) {
  if (_fill <= 0) return;
  Rect area = Owner().Area();
  Affine where = Owner().ToCanvas();
  if (_flipped) where = where * Affine{{-1, 0}, {0, 1}, {area.min.x * 2 + area.size.x, 0}};
  const Color color = _color.WithAlpha(static_cast<float>(_color.a) / 255 * Owner().AlphaInTree());
  if (_fill < 1 && _method == FillMethod::Radial) {
    list.Pie(*_sprite, area, where, _fill, color, _blend);
    return;
  }
  const Sprite::Border& border = _sprite->border;
  const bool upwards = _method == FillMethod::Vertical;
  const Vec2 share = upwards ? Vec2{1, _fill} : Vec2{_fill, 1};
  if (_fill < 1 && border.left + border.right + border.bottom + border.top == 0) {
    const Rect& page = _sprite->onPage;  // counted from its top
    const Rect part{page.min + page.size * Vec2{0, 1 - share.y}, page.size * share};
    list.Quad(_sprite->page, part, {area.min, area.size * share}, where, color, _blend);
    return;
  }
  // A bar with round ends keeps them, however little it holds.
  const Vec2 ends{border.left + border.right, border.bottom + border.top}, full = area.size;
  area.size = full * share;
  area.size = {std::max(area.size.x, std::min(ends.x, full.x)),
               std::max(area.size.y, std::min(ends.y, full.y))};
  list.Picture(*_sprite, area, where, color, _blend);
}

}  // namespace varnholt
