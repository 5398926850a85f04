#include "engine/text/Markup.h"

#include <charconv>
#include <utility>

namespace varnholt {
namespace {

constexpr std::pair<std::string_view, std::uint32_t> kNames[] = {
    {"white", 0xFFFFFF}, {"black", 0x000000},  {"red", 0xFF0000},    {"green", 0x008000},
    {"blue", 0x0000FF},  {"yellow", 0xFFFF00}, {"orange", 0xFFA500}, {"grey", 0x808080},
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

class Reader {
 public:
  std::vector<TextSpan> Read(std::string_view text) {
    while (!text.empty()) {
      const std::size_t end = text[0] == '<' ? text.find('>') : std::string_view::npos;
      if (end != std::string_view::npos && Tag(text.substr(1, end - 1))) {
        text.remove_prefix(end + 1);
        continue;
      }
      const std::size_t next = text.find('<', 1);
      const std::string_view plain = text.substr(0, next);
      Add().text = plain;
      text.remove_prefix(plain.size());
    }
    return std::move(_spans);
  }

 private:
  TextSpan& Add() { return _spans.emplace_back(_looks.back()); }

  // Opens or closes a look; closing one that is not open does nothing.
  bool Close(std::string_view name) {
    for (std::size_t i = _open.size(); i-- > 0;) {
      if (_open[i] != name) continue;
      _open.erase(_open.begin() + static_cast<std::ptrdiff_t>(i));
      _looks.erase(_looks.begin() + static_cast<std::ptrdiff_t>(i) + 1);
      break;
    }
    return true;
  }
  TextSpan& Open(std::string_view name) {
    _open.emplace_back(name);
    return _looks.emplace_back(_looks.back());
  }

  bool Tag(std::string_view tag) {
    if (tag == "br") {
      Add().lineBreak = true;
    } else if (tag.starts_with("color=")) {
      const auto color = ReadColor(Unquoted(tag.substr(6)));
      if (!color) return false;
      Open("color").color = color;
    } else if (tag.starts_with("size=")) {
      float change = 0;
      std::string_view number = tag.substr(5);
      if (number.starts_with('+')) number.remove_prefix(1);
      if (std::from_chars(number.data(), number.data() + number.size(), change).ec != std::errc())
        return false;
      TextSpan& look = Open("size");
      look.sizeChange += change;
    } else if (tag == "nobr") {
      Open("nobr").together = true;
    } else if (tag == "u") {
      Open("u").underlined = true;
    } else if (tag.starts_with("link=")) {
      Open("link").link = Unquoted(tag.substr(5));
    } else if (tag.starts_with("sprite")) {
      const std::string_view name = Attribute(tag, "name=\"");
      if (name.empty()) return false;
      Add().icon = name;
    } else if (tag == "/color" || tag == "/size" || tag == "/nobr" || tag == "/u" || tag == "/link") {
      return Close(tag.substr(1));
    } else {
      return tag == "/sprite";
    }
    return true;
  }

  std::vector<TextSpan> _spans, _looks{TextSpan{}};
  std::vector<std::string> _open;
};

}  // namespace

std::optional<Color> ReadColor(std::string_view text) {
  for (const auto& [name, rgb] : kNames)
    if (text == name) return Color::Rgb(rgb);
  if (!text.starts_with('#') || (text.size() != 7 && text.size() != 9)) return {};
  std::uint32_t value = 0;
  const char* end = text.data() + text.size();
  if (std::from_chars(text.data() + 1, end, value, 16).ptr != end) return {};
  if (text.size() == 7) return Color::Rgb(value);
  return Color::Rgb(value >> 8, static_cast<std::uint8_t>(value));
}

std::vector<TextSpan> ReadMarkup(std::string_view text) { return Reader().Read(text); }

}  // namespace varnholt
