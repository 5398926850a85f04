/*
 * Breaks marked-up text into lines and gives letters, icons, links and underlines their places.
 * Read cuts the spans into words made of pieces and measures them. Set then walks the words with a
 * pen, starts a new line where one doesn't fit, and collects the results relative to each line's
 * own baseline, until Place shifts the lines to where they belong. Read and Set run once each, in
 * this order, and pieces and words point into the spans, which must live until Set is done.
 */
#include "engine/text/TextLayout.h"

#include <algorithm>
#include <cmath>

#include "engine/text/Markup.h"

namespace varnholt {
namespace {

constexpr float kLineHeight = 1.22f;   // em
constexpr float kCapitals = 0.7f;      // height of a capital letter, in em
constexpr float kIcon = 1.1f;          // height of an icon, in em
constexpr float kLargestLetter = 500;  // units, whatever the text asks for: huge letters take seconds to draw

class Setter {
 public:
  Setter(const TextStyle& style, const Typeface& typeface, const ISprites& sprites)
      : _style(style), _typeface(typeface), _sprites(sprites), _blank(typeface.Blank(style.narrow)) {}

  void Read(const std::vector<TextSpan>& spans) {
    // Add puts its piece into the last word, so there has to be one from the start.
    _words.emplace_back();
    for (const TextSpan& span : spans) {
      if (span.lineBreak) {
        _words.push_back({.first = _pieces.size(), .breakBefore = true});
      } else if (!span.icon.empty() || span.together) {
        // The whole text joins the current word, blanks included, so no line can break inside it.
        Add(span, span.icon.empty() ? span.text : span.icon);
      } else {
        std::string_view rest = span.text;
        for (std::size_t blank; (blank = rest.find(' ')) != rest.npos; rest.remove_prefix(blank + 1)) {
          if (blank > 0) Add(span, rest.substr(0, blank));
          // Only a blank or a break starts a word, so a change of look inside one doesn't split
          // it. Two blanks in a row leave an empty word between them, and both keep their width.
          _words.push_back({.first = _pieces.size(), .blank = &span});
        }
        if (!rest.empty()) Add(span, rest);
      }
    }
  }

  TextLayout Set(Align align, float wrapWidth) {
    for (const Word& word : _words) {
      const float blank = word.blank ? _blank * SizeOf(*word.blank) : 0;
      // With a width of 100, the pen at 60, a blank of 8 and a word of 35 make 103, so the word
      // starts a new line and the blank is dropped. At the start of a line even a word that is too
      // wide stays, or an empty line would come before it.
      if (word.breakBefore || (wrapWidth > 0 && _pen > 0 && _pen + blank + word.width > wrapWidth)) {
        EndLine();
      } else if (word.blank) {
        Advance(*word.blank, blank);
      }
      for (std::size_t i = 0; i < word.count; ++i) Put(_pieces[word.first + i]);
    }
    EndLine();
    Place(align);
    return std::move(_layout);
  }

 private:
  // What stands between two changes of look.
  struct Piece {
    const TextSpan* span;
    std::size_t first, count;  // letters
    float width;
  };
  // A piece of a line that is never broken.
  struct Word {
    std::size_t first = 0, count = 0;  // pieces
    float width = 0;
    const TextSpan* blank = nullptr;  // before it, in the look of its span
    bool breakBefore = false;
  };
  struct Line {
    std::size_t letters, icons, links, underlines;  // where the next line's begin
    float width, size, baseline;
  };

  // An icon that nobody drew shows its name.
  bool IsIcon(const TextSpan& span) const { return !span.icon.empty() && _sprites.Has(span.icon); }
  float SizeOf(const TextSpan& span) const {
    return std::min(kLargestLetter, std::max(1.f, span.SizeFor(_style.size)));
  }

  void Add(const TextSpan& span, std::string_view text) {
    Piece piece{&span, _letters.size(), 0, 0};
    if (IsIcon(span)) {
      const Sprite& sprite = _sprites.Find(span.icon);
      // The height is fixed and the width follows the sprite's proportions: at size 40 a sprite of
      // 64 by 32 becomes 88 by 44.
      piece.width = kIcon * SizeOf(span) * sprite.size.x / sprite.size.y;
    } else {
      // Shape appends to `_letters`, so `first` was noted before and `count` is the difference
      // afterwards.
      piece.width = _typeface.Shape(text, _style.narrow, _letters) * SizeOf(span);
      piece.count = _letters.size() - piece.first;
    }
    _words.back().width += piece.width;
    ++_words.back().count;
    _pieces.push_back(piece);
  }

  void Put(const Piece& piece) {
    const TextSpan& span = *piece.span;
    const float size = SizeOf(span);
    if (IsIcon(span)) {
      const Vec2 extent{piece.width, kIcon * size};
      // Centred on the capitals: at size 40 they are 28 high and the icon 44, so it begins 8 below
      // the baseline and ends 8 above them.
      _layout.icons.push_back(
          {&_sprites.Find(span.icon), {{_pen, (kCapitals * size - extent.y) / 2}, extent}});
    }
    const Color color = span.color.value_or(_style.color);
    for (std::size_t i = piece.first; i < piece.first + piece.count; ++i)
      _layout.letters.push_back({_letters[i].glyph, {_pen + _letters[i].at * size, 0}, size, color});
    Advance(span, piece.width);
  }

  // Links and their lines run on under the blanks.
  void Advance(const TextSpan& span, float width) {
    const float size = SizeOf(span), start = _pen;
    _pen += width;
    _lineSize = std::max(_lineSize, size);
    if (!span.link.empty()) {
      auto& links = _layout.links;
      // Links of finished lines lie before this index. They are not lengthened, so a link that
      // wraps gets an area on each line.
      const std::size_t before = _lines.empty() ? 0 : _lines.back().links;
      if (links.size() > before && links.back().address == span.link &&
          std::abs(links.back().area.Max().x - start) < 0.1f)
        links.back().area.size.x += width;
      else
        links.push_back({{{start, -0.25f * size}, {width, kLineHeight * size}}, span.link});
    }
    if (span.underlined) {
      const Color color = span.color.value_or(_style.color);
      _layout.underlines.push_back({{{start, -0.13f * size}, {width, 0.07f * size}}, color});
    }
  }

  void EndLine() {
    const float size = _lineSize > 0 ? _lineSize : _style.size;
    // A line lies below the one before by its own height: after a first line, one of size 20 has
    // its baseline at -24.4. A line with nothing on it takes the style's size.
    const float baseline = _lines.empty() ? 0 : _lines.back().baseline - kLineHeight * size;
    _lines.push_back({_layout.letters.size(), _layout.icons.size(), _layout.links.size(),
                      _layout.underlines.size(), _pen, size, baseline});
    _layout.size.x = std::max(_layout.size.x, _pen);
    _layout.size.y += kLineHeight * size;
    _pen = _lineSize = 0;
  }

  void Place(Align align) {
    // From the top of the first line's capitals to the last line's foot: that stands in the middle.
    const float middle = (kCapitals * _lines.front().size + _lines.back().baseline) / 2;
    // These run on across the lines, as each line stores where its entries end, not how many it
    // has.
    std::size_t letter = 0, icon = 0, link = 0, underline = 0;
    for (const Line& line : _lines) {
      const float left = align == Align::Left ? 0 : align == Align::Center ? -line.width / 2 : -line.width;
      const Vec2 by{left, line.baseline - middle};
      const auto move = [by](Rect& area) { area.min = area.min + by; };
      for (; letter < line.letters; ++letter) _layout.letters[letter].pen = _layout.letters[letter].pen + by;
      for (; icon < line.icons; ++icon) move(_layout.icons[icon].area);
      for (; link < line.links; ++link) move(_layout.links[link].area);
      for (; underline < line.underlines; ++underline) move(_layout.underlines[underline].area);
    }
  }

  const TextStyle& _style;
  const Typeface& _typeface;
  const ISprites& _sprites;
  const float _blank;  // em
  std::vector<Typeface::Letter> _letters;
  std::vector<Piece> _pieces;
  std::vector<Word> _words;
  TextLayout _layout;
  std::vector<Line> _lines;
  float _pen = 0, _lineSize = 0;
};

}  // namespace

TextLayout TextLayout::Of(std::string_view markup, const TextStyle& style, Align align, float wrapWidth,
                          const Typeface& typeface, const ISprites& sprites) {
  const std::vector<TextSpan> spans = ReadMarkup(markup);
  Setter setter(style, typeface, sprites);
  setter.Read(spans);
  return setter.Set(align, wrapWidth);
}

}  // namespace varnholt
