/*
 * Turns marked-up text into a flat list of spans, each carrying the complete look that holds for
 * it. One pass goes through the text: line breaks, icons and plain stretches become spans, while
 * opening and closing tags only change the current look, which later spans copy. A tag that can't
 * be read is left in as text.
 */
#include "engine/text/Markup.h"

#include <charconv>
#include <utility>

namespace varnholt {
namespace {

constexpr std::pair<std::string_view, std::uint32_t> kNames[] = {
    {"white", 0xFFFFFF}, {"black", 0x000000},  {"red", 0xFF0000},    {"green", 0x008000},
    {"blue", 0x1F6FB8},  {"yellow", 0xFFFF00}, {"orange", 0xFFA500}, {"grey", 0x808080},
};

std::string_view Unquoted(std::string_view value) {
  if (value.size() >= 2 && value.front() == '"' && value.back() == '"')
    return value.substr(1, value.size() - 2);
  return value;
}

// The value of name="value" inside a tag.
std::string_view Attribute(std::string_view tag, std::string_view name) {
  const std::size_t at = tag.find(name);
  if (at == std::string_view::npos) return {};
  const std::size_t from = at + name.size(), to = tag.find('"', from);
  return tag.substr(from, to == std::string_view::npos ? to : to - from);
}

// "+4" and "-4" add to what is there, "40" and "80%" replace it.
bool ReadSize(std::string_view text, TextSpan& look) {
  const bool adds = text.starts_with('+') || text.starts_with('-');
  // from_chars takes a minus but no plus, so only the plus is cut off.
  if (text.starts_with('+')) text.remove_prefix(1);
  const char* end = text.data() + text.size();
  float number = 0;
  const auto read = std::from_chars(text.data(), end, number);
  const std::string_view unit(read.ptr, end);
  // A refusal must leave the look untouched, as the caller passes the current one and then shows
  // the tag as text.
  if (read.ec != std::errc() || !(unit.empty() || (unit == "%" && !adds))) return false;
  if (adds) {
    look.sizeChange += number;
  } else {
    // "80%" gives factor 0.8 and change 0, so a style of 35 comes to 28; "40" gives factor 0 and
    // change 40, whatever the style.
    look.sizeFactor = unit.empty() ? 0 : number / 100;
    look.sizeChange = unit.empty() ? number : 0;
  }
  return true;
}

class Reader {
 public:
  std::vector<TextSpan> Read(std::string_view text) {
    while (!text.empty()) {
      if (text[0] == '\n') {
        Add().lineBreak = true;
        text.remove_prefix(1);
        continue;
      }
      const std::size_t end = text[0] == '<' ? text.find('>') : text.npos;
      if (end != text.npos && Tag(text.substr(1, end - 1))) {
        text.remove_prefix(end + 1);
        continue;
      }
      // The search starts at 1, so a refused '<' goes out as text and each round uses up at least
      // one character: "<b>hi" becomes a single span.
      const std::string_view plain = text.substr(0, text.find_first_of("<\n", 1));
      Add().text = plain;
      text.remove_prefix(plain.size());
    }
    return std::move(_spans);
  }

 private:
  TextSpan& Add() { return _spans.emplace_back(_look); }

  bool Tag(std::string_view tag) {
    if (tag == "br") {
      Add().lineBreak = true;
    } else if (tag.starts_with("sprite")) {
      const std::string_view name = Attribute(tag, "name=\"");
      if (name.empty()) return false;
      Add().icon = name;
    } else if (tag.starts_with('/')) {
      return Close(tag.substr(1));
    } else if (Apply(tag, _look)) {
      // Only tags that Apply took are kept, in the order they were opened, so Close can apply them
      // again.
      _open.push_back(tag);
    } else {
      return false;
    }
    return true;
  }

  static bool Apply(std::string_view tag, TextSpan& look) {
    if (tag == "nobr") return look.together = true;
    if (tag == "u") return look.underlined = true;
    if (tag.starts_with("size=")) return ReadSize(Unquoted(tag.substr(5)), look);
    if (tag.starts_with("link=")) {
      look.link = Unquoted(tag.substr(5));
      return true;
    }
    if (!tag.starts_with("color=")) return false;
    const auto color = ReadColor(Unquoted(tag.substr(6)));
    if (color) look.color = color;
    return color.has_value();
  }

  // Closing one that is not open does nothing. What was opened after it stays.
  bool Close(std::string_view name) {
    for (std::size_t i = _open.size(); i-- > 0;) {
      if (_open[i].substr(0, _open[i].find('=')) != name) continue;
      _open.erase(_open.begin() + static_cast<std::ptrdiff_t>(i));
      // The look holds only the sum of the open tags, so it is built anew from those left: after
      // <size=40><size=+4>, </size> brings 44 back to 40.
      _look = {};
      for (const std::string_view tag : _open) Apply(tag, _look);
      return true;
    }
    // With one of these names the stray closing tag is swallowed; with another, as in </b>, it
    // stays text.
    for (const std::string_view known : {"color", "size", "nobr", "u", "link", "sprite"})
      if (name == known) return true;
    return false;
  }

  std::vector<TextSpan> _spans;
  TextSpan _look;
  std::vector<std::string_view> _open;
};

}  // namespace

std::optional<Color> ReadColor(std::string_view text) {
  for (const auto& [name, rgb] : kNames)
    if (text == name) return Color::Rgb(rgb);
  if (!text.starts_with('#') || (text.size() != 7 && text.size() != 9)) return {};
  std::uint32_t value = 0;
  const char* end = text.data() + text.size();
  // A character that is no hexadecimal digit stops the reading early, and the whole is refused.
  if (std::from_chars(text.data() + 1, end, value, 16).ptr != end) return {};
  if (text.size() == 7) return Color::Rgb(value);
  // "#1F6FB880" is read as one number: its low byte 0x80 is the alpha, 128, and the rest the
  // colour 1F6FB8.
  return Color::Rgb(value >> 8, static_cast<std::uint8_t>(value));
}

std::vector<TextSpan> ReadMarkup(std::string_view text) { return Reader().Read(text); }

}  // namespace varnholt
