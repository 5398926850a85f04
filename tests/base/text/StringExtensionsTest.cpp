#include <gtest/gtest.h>

#include "base/text/StringExtensions.h"

namespace varnholt {
namespace {

TEST(StringExtensions, WritesTags) {
  struct {
    std::uint8_t r = 0xE7, g = 0xC7, b = 0x54, a = 0x0F;
  } gold;
  const std::pair<std::string, const char*> cases[] = {
      {Colorize("x", gold), "<color=#E7C7540F>x</color>"},
      {Colorize("x", "#e7c754"), "<color=#e7c754>x</color>"},
      {NonBreaking("1h 2m"), "<nobr>1h 2m</nobr>"},
      {Resize("x", 40), "<size=40>x</size>"},
      {Resize("x", -2.5f), "<size=-2.5>x</size>"},
      {AddResize("x", 8), "<size=+8>x</size>"},
      {ResizeProportional("x", 80), "<size=80%>x</size>"},
      {VerticalOffset("x", 3), "<voffset=3>x</voffset>"},
  };
  for (const auto& [text, expected] : cases) EXPECT_EQ(text, expected);
}

TEST(StringExtensions, ChangesTheFirstLetterAlone) {
  const std::pair<const char*, const char*> cases[] = {{"anna B", "Anna B"}, {"Ärger", "ärger"},
                                                       {"øre", "Øre"},       {"ωmega", "Ωmega"},
                                                       {"юнга", "Юнга"},     {"ёж", "Ёж"}};
  for (const auto& [one, other] : cases) {
    const bool raised = FirstCharToLower(one) == one;
    EXPECT_EQ(raised ? FirstCharToUpper(one) : FirstCharToLower(one), other);
    EXPECT_EQ(raised ? FirstCharToLower(other) : FirstCharToUpper(other), one);
  }
  for (const char* same : {"", "7 ships", "÷", "×", "船", "\xC3"}) {
    EXPECT_EQ(FirstCharToLower(same), same);
    EXPECT_EQ(FirstCharToUpper(same), same);
  }
}

}  // namespace
}  // namespace varnholt
