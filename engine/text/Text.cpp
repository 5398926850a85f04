/*
 * Shows a laid-out text in its node. The setters only mark the layout stale; the next question
 * about size or links, or the next drawing, makes it anew through LayOut. ToNode then fits the
 * layout into the node's area, for drawing and, inverted, for finding links. It reads the layout's
 * size, so LayOut has to come before it.
 */
#include "engine/text/Text.h"

#include "engine/render/DrawList.h"
#include "engine/scene/Node.h"
#include "engine/text/Letters.h"

namespace varnholt {

Text::Text(Letters& letters, const TextStyle& style, Align align)
    : _letters(letters), _style(&style), _align(align) {}

void Text::SetText(std::string_view text) {
  if (_text == text) return;
  _text = text;
  _stale = true;
  Owner().MarkChanged();
}
void Text::SetWrapped(bool wrapped) {
  if (_wrapped == wrapped) return;
  _wrapped = wrapped;
  _stale = true;
  Owner().MarkChanged();
}

void Text::LayOut() {
  const float width = _wrapped ? Owner().Area().size.x : 0;
  // Without wrapping the width counts as 0, so a resized node costs no new layout; with it, a new
  // width alone is reason enough.
  if (!_stale && width == _laidOutFor) return;
  _stale = false;
  _laidOutFor = width;
  _layout = TextLayout::Of(_text, *_style, _align, width, _letters.typeface, _letters.sprites);
}

Vec2 Text::PreferredSize() {
  LayOut();
  return _layout.size;
}

Affine Text::ToNode() const {
  const Rect area = Owner().Area();
  const float x = _align == Align::Left ? 0 : _align == Align::Center ? 0.5f : 1;
  const bool tooWide = area.size.x > 0 && _layout.size.x > area.size.x;
  // A layout 300 wide in a node of 200 is drawn at two thirds, in height too. A node without width
  // shrinks nothing.
  const float scale = tooWide ? area.size.x / _layout.size.x : 1;
  return Affine::Placed(area.At({x, 0.5f}), 0, {scale, scale});
}

std::string Text::LinkAt(Vec2 point) {
  LayOut();
  const Vec2 at = ToNode().Inverse()(point);
  for (const auto& link : _layout.links)
    if (link.area.Contains(at)) return link.address;
  return {};
}

void Text::Draw(DrawList& list) {
  if (_text.empty()) return;
  LayOut();
  const Affine where = Owner().ToCanvas() * ToNode();
  const float alpha = Owner().AlphaInTree();
  const auto faded = [alpha](Color color) {
    return color.WithAlpha(static_cast<float>(color.a) / 255 * alpha);
  };
  const auto letters = [&](float grown, float drop, const Color* rim) {
    for (const auto& letter : _layout.letters) {
      const Color color = rim ? *rim : letter.color;
      const GlyphPage::Glyph& glyph = _letters.page.Find(letter.glyph, letter.size, grown, color);
      const Vec2 pen = letter.pen - Vec2{0, drop * letter.size};
      // The page was given the colour, so the quad is white and adds only the alpha.
      list.Quad(GlyphPage::kNumber, glyph.onPage, {glyph.area.min + pen, glyph.area.size}, where,
                faded({255, 255, 255, color.a}));
    }
  };
  // All rims first: no letter lies under its neighbour's.
  if (_style->hasRim) letters(_style->fat / 2 + _style->rimWidth, _style->drop, &_style->rim);
  // `fat` is the full width of the stroke, half of it outside the outline: 0.1 grows the letter by
  // 0.05.
  letters(_style->fat / 2, 0, nullptr);
  for (const auto& icon : _layout.icons)
    list.Picture(*icon.sprite, icon.area, where, Color{}.WithAlpha(alpha));
  for (const auto& line : _layout.underlines) list.Box(line.area, where, faded(line.color));
}

}  // namespace varnholt
