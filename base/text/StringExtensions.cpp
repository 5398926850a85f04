#include "base/text/StringExtensions.h"

#include <fmt/format.h>

namespace varnholt {
namespace {

// Capitals and their small letters stand side by side in whole rows, in all alphabets that have both.
struct Row {
  int capital, small, count;
};
constexpr Row kRows[] = {
    {'A', 'a', 26},     {0xC0, 0xE0, 23},   {0xD8, 0xF8, 7},  // Latin, and with accents
    {0x391, 0x3B1, 17}, {0x3A3, 0x3C3, 9},                    // Greek
    {0x410, 0x430, 32}, {0x400, 0x450, 16},                   // Cyrillic
};

std::string ChangeFirst(std::string text, int Row::*from, int Row::*to) {
  const auto byte = [&](std::size_t i) { return static_cast<unsigned char>(text[i]); };
  const bool two = text.size() >= 2 && (byte(0) & 0xE0) == 0xC0;
  if (text.empty() || (byte(0) >= 0x80 && !two)) return text;
  const int letter = two ? (byte(0) & 0x1F) << 6 | (byte(1) & 0x3F) : byte(0);
  for (const Row& row : kRows) {
    if (letter < row.*from || letter >= row.*from + row.count) continue;
    const int changed = letter - row.*from + row.*to;
    if (two) {
      text[0] = static_cast<char>(0xC0 | changed >> 6);
      text[1] = static_cast<char>(0x80 | (changed & 0x3F));
    } else {
      text[0] = static_cast<char>(changed);
    }
    break;
  }
  return text;
}

bool IsHexDigit(char c) { return (c >= '0' && c <= '9') || (c >= 'a' && c <= 'f') || (c >= 'A' && c <= 'F'); }

}  // namespace

std::string Colorize(std::string_view text, std::string_view hexColor) {
  return fmt::format("<color={}>{}</color>", hexColor, text);
}
std::string Colorize(std::string_view text, std::uint32_t rgba) {
  return fmt::format("<color=#{:08X}>{}</color>", rgba, text);
}
std::string NonBreaking(std::string_view text) { return fmt::format("<nobr>{}</nobr>", text); }
std::string Resize(std::string_view text, float size) {
  return fmt::format("<size={}>{}</size>", size, text);
}
std::string AddResize(std::string_view text, float size) {
  return fmt::format("<size=+{}>{}</size>", size, text);
}
std::string ResizeProportional(std::string_view text, std::int32_t percentage) {
  return fmt::format("<size={}%>{}</size>", percentage, text);
}
std::string VerticalOffset(std::string_view text, float offset) {
  return fmt::format("<voffset={}>{}</voffset>", offset, text);
}

std::optional<std::string> ParseGuid(std::string_view input) {
  const bool braces = input.starts_with('{') && input.ends_with('}');
  const bool parentheses = input.starts_with('(') && input.ends_with(')');
  const bool hyphens = input.find('-') != std::string_view::npos;
  if (braces || parentheses) input = input.substr(1, input.size() - 2);
  if (input.size() != (hyphens ? 36 : 32) || ((braces || parentheses) && !hyphens)) return {};
  std::string guid;
  for (const char c : input) {
    const bool gap = guid.size() == 8 || guid.size() == 13 || guid.size() == 18 || guid.size() == 23;
    if (gap) guid += '-';
    if (gap && hyphens) {
      if (c != '-') return {};
    } else {
      if (!IsHexDigit(c)) return {};
      guid += static_cast<char>(c >= 'A' && c <= 'F' ? c - 'A' + 'a' : c);
    }
  }
  return guid;
}

bool IsUrl(std::string_view url) {
  const auto isLetter = [](char c) { return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z'); };
  const auto isDigit = [](char c) { return c >= '0' && c <= '9'; };
  const std::size_t colon = url.find(':');
  if (colon == std::string_view::npos || colon + 1 == url.size() || !isLetter(url[0])) return false;
  for (const char c : url.substr(0, colon))
    if (!isLetter(c) && !isDigit(c) && std::string_view("+-.").find(c) == std::string_view::npos)
      return false;
  for (std::size_t i = colon + 1; i < url.size(); ++i) {
    const char c = url[i];
    if (static_cast<unsigned char>(c) <= ' ' || c == 127) return false;
    if (std::string_view("<>\"\\^`{|}").find(c) != std::string_view::npos) return false;
    if (c == '%' && (i + 2 >= url.size() || !IsHexDigit(url[i + 1]) || !IsHexDigit(url[i + 2]))) return false;
  }
  return url.substr(colon + 1) != "//";
}

std::string FirstCharToLower(std::string text) {
  return ChangeFirst(std::move(text), &Row::capital, &Row::small);
}
std::string FirstCharToUpper(std::string text) {
  return ChangeFirst(std::move(text), &Row::small, &Row::capital);
}

}  // namespace varnholt
