#include "engine/text/TextLayout.h"

#include <algorithm>

#include "engine/text/Markup.h"

namespace varnholt {
namespace {

constexpr float kLineHeight = 1.22f;  // em
constexpr float kCapitals = 0.7f;     // height of a capital letter, in em
constexpr float kIcon = 1.1f;         // height of an icon, in em

// A piece of a line that is never broken.
struct Word {
  std::vector<const TextSpan*> spans;
  std::vector<std::string> texts;
  bool blankBefore = false, breakBefore = false;
};

std::vector<Word> WordsOf(const std::vector<TextSpan>& spans) {
  std::vector<Word> words(1);
  const auto add = [&](const TextSpan& span, std::string text) {
    words.back().spans.push_back(&span);
    words.back().texts.push_back(std::move(text));
  };
  for (const TextSpan& span : spans) {
    if (span.lineBreak) {
      words.emplace_back().breakBefore = true;
    } else if (!span.icon.empty() || span.together) {
      add(span, span.text);
    } else {
      std::string_view rest = span.text;
      while (true) {
        const std::size_t blank = rest.find(' ');
        if (blank != 0 && !rest.empty()) add(span, std::string(rest.substr(0, blank)));
        if (blank == std::string_view::npos) break;
        words.emplace_back().blankBefore = true;
        rest.remove_prefix(blank + 1);
      }
    }
  }
  return words;
}

class Setter {
 public:
  Setter(const TextStyle& style, const Typeface& typeface, const ISprites& sprites)
      : _style(style), _typeface(typeface), _sprites(sprites), _blank(typeface.Shape(" ").front().advance) {}

  TextLayout Set(const std::vector<Word>& words, Align align, float wrapWidth) {
    for (const Word& word : words) {
      const float blank = word.blankBefore ? _blank * _style.size : 0;
      const float width = Width(word);
      if (word.breakBefore || (wrapWidth > 0 && _pen > 0 && _pen + blank + width > wrapWidth)) {
        EndLine();
      } else {
        _pen += blank;
      }
      Put(word);
    }
    EndLine();
    Place(align);
    return std::move(_layout);
  }

 private:
  struct Line {
    std::size_t letters, icons, links, underlines;  // where the next line's begin
    float width;
  };

  float SizeOf(const TextSpan& span) const { return std::max(1.f, _style.size + span.sizeChange); }
  const Sprite& IconOf(const TextSpan& span) const { return _sprites.Find(span.icon); }
  float IconWidth(const TextSpan& span) const {
    const Sprite& sprite = IconOf(span);
    return kIcon * SizeOf(span) * sprite.size.x / sprite.size.y;
  }

  float Width(const Word& word) const {
    float width = 0;
    for (std::size_t i = 0; i < word.spans.size(); ++i) {
      const TextSpan& span = *word.spans[i];
      if (!span.icon.empty()) {
        width += IconWidth(span);
      } else {
        for (const auto& letter : _typeface.Shape(word.texts[i])) width += letter.advance * SizeOf(span);
      }
    }
    return width;
  }

  void Put(const Word& word) {
    for (std::size_t i = 0; i < word.spans.size(); ++i) {
      const TextSpan& span = *word.spans[i];
      const float size = SizeOf(span), start = _pen;
      const Color color = span.color.value_or(_style.color);
      if (!span.icon.empty()) {
        const Vec2 extent{IconWidth(span), kIcon * size};
        _layout.icons.push_back(
            {&IconOf(span), {{_pen, _baseline + (kCapitals * size - extent.y) / 2}, extent}});
        _pen += extent.x;
      } else {
        float end = _pen;
        for (const auto& letter : _typeface.Shape(word.texts[i])) {
          _layout.letters.push_back({letter.glyph, {_pen + letter.at * size, _baseline}, size, color});
          end += letter.advance * size;
        }
        _pen = end;
      }
      const Rect area{{start, _baseline - 0.25f * size}, {_pen - start, kLineHeight * size}};
      if (!span.link.empty()) _layout.links.push_back({area, span.link});
      if (span.underlined)
        _layout.underlines.push_back(
            {{{start, _baseline - 0.13f * size}, {_pen - start, 0.07f * size}}, color});
    }
  }

  void EndLine() {
    _lines.push_back({_layout.letters.size(), _layout.icons.size(), _layout.links.size(),
                      _layout.underlines.size(), _pen});
    _layout.size.x = std::max(_layout.size.x, _pen);
    _pen = 0;
    _baseline -= kLineHeight * _style.size;
  }

  void Place(Align align) {
    const float lines = static_cast<float>(_lines.size());
    _layout.size.y = lines * kLineHeight * _style.size;
    // The capitals of all lines together stand in the middle.
    const float up = ((lines - 1) * kLineHeight - kCapitals) * _style.size / 2;
    std::size_t letter = 0, icon = 0, link = 0, underline = 0;
    for (const Line& line : _lines) {
      const float left = align == Align::Left ? 0 : align == Align::Center ? -line.width / 2 : -line.width;
      const Vec2 by{left, up};
      for (; letter < line.letters; ++letter) _layout.letters[letter].pen = _layout.letters[letter].pen + by;
      const auto move = [by](Rect& area) { area.min = area.min + by; };
      for (; icon < line.icons; ++icon) move(_layout.icons[icon].area);
      for (; link < line.links; ++link) move(_layout.links[link].area);
      for (; underline < line.underlines; ++underline) move(_layout.underlines[underline].area);
    }
  }

  const TextStyle& _style;
  const Typeface& _typeface;
  const ISprites& _sprites;
  const float _blank;
  TextLayout _layout;
  std::vector<Line> _lines;
  float _pen = 0, _baseline = 0;
};

}  // namespace

TextLayout TextLayout::Of(std::string_view markup, const TextStyle& style, Align align, float wrapWidth,
                          const Typeface& typeface, const ISprites& sprites) {
  const std::vector<TextSpan> spans = ReadMarkup(markup);
  return Setter(style, typeface, sprites).Set(WordsOf(spans), align, wrapWidth);
}

}  // namespace varnholt
