#include "engine/scene/Picture.h"

#include <algorithm>

#include "engine/scene/Node.h"

namespace varnholt {

void Picture::OnAdded() {
  if (Owner().Size() == Vec2{} && Owner().AnchorMin() == Owner().AnchorMax()) Owner().SetSize(_sprite->size);
}

void Picture::Show(const Sprite& sprite) {
  if (_sprite == &sprite) return;
  _sprite = &sprite;
  Owner().MarkChanged();
}
void Picture::SetColor(Color color) {
  if (_color == color) return;
  _color = color;
  Owner().MarkChanged();
}
void Picture::SetBlend(Blend blend) {
  _blend = blend;
  Owner().MarkChanged();
}
void Picture::SetFlipped(bool flipped) {
  if (_flipped == flipped) return;
  _flipped = flipped;
  Owner().MarkChanged();
}
void Picture::SetFill(float fill) {
  fill = std::clamp(fill, 0.f, 1.f);
  if (_fill == fill) return;
  _fill = fill;
  Owner().MarkChanged();
}

void Picture::Draw(DrawList& list) {
  Rect area = Owner().Area();
  Affine where = Owner().ToCanvas();
  if (_flipped) where = where * Affine{{-1, 0}, {0, 1}, {area.min.x * 2 + area.size.x, 0}};
  Color color = _color;
  color.a = static_cast<std::uint8_t>(static_cast<float>(color.a) * Owner().AlphaInTree() + 0.5f);
  if (_fill < 1) {
    // A bar keeps its round ends: it becomes shorter until only they are left, then it is cut.
    const float ends = _sprite->border.left + _sprite->border.right;
    if (_fill <= 0) return;
    area.size.x = std::max(area.size.x * _fill, std::min(ends, area.size.x));
  }
  list.Picture(*_sprite, area, where, color, _blend);
}

}  // namespace varnholt
