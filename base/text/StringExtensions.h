#pragma once
// The tags that the game's text layout understands.
#include <concepts>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace varnholt {

template <class C>
concept ColorBytes = requires(const C& c) {
  { c.r + c.g + c.b + c.a } -> std::integral;
};

std::string Colorize(std::string_view text, std::string_view hexColor);  // "#e7c754", or a colour's name
std::string Colorize(std::string_view text, std::uint32_t rgba);
std::string Colorize(std::string_view text, const ColorBytes auto& color) {
  return Colorize(text, static_cast<std::uint32_t>(color.r << 24 | color.g << 16 | color.b << 8 | color.a));
}
std::string NonBreaking(std::string_view text);  // stays on one line
std::string Resize(std::string_view text, float size);
std::string AddResize(std::string_view text, float size);  // larger by so much than the text around it
std::string ResizeProportional(std::string_view text, std::int32_t percentage);
std::string VerticalOffset(std::string_view text, float offset);

// In the form 3f2b8c1e-9d04-4a7b-8c55-0e6f1a2b3c4d, from any of the usual ones: without hyphens, or in
// braces.
std::optional<std::string> ParseGuid(std::string_view input);
bool IsUrl(std::string_view url);  // a whole one, with its scheme
inline bool IsBlank(std::string_view text) { return text.find_first_not_of(" \t\r\n") == text.npos; }

// The first letter alone changes, also where it has an accent.
std::string FirstCharToLower(std::string text);
std::string FirstCharToUpper(std::string text);

}  // namespace varnholt
