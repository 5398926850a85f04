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

TEST(StringExtensions, ReadsGuidsInAllTheirForms) {
  const std::string guid = "3f2b8c1e-9d04-4a7b-8c55-0e6f1a2b3c4d";
  for (const std::string& form :
       {guid, "{" + guid + "}", "(" + guid + ")", std::string("3F2B8C1E9D044A7B8C550E6F1A2B3C4D")})
    EXPECT_EQ(ParseGuid(form), guid) << form;
  for (const char* other : {"", "{}", "3f2b8c1e", "{3f2b8c1e-9d04-4a7b-8c55-0e6f1a2b3c4d)",
                            "3f2b8c1e-9d04-4a7b-8c55-0e6f1a2b3c4g", "3f2b8c1e9-d04-4a7b-8c55-0e6f1a2b3c4d",
                            "3f2b8c1e-9d04-4a7b-8c550e6f-1a2b3c4d-"})
    EXPECT_FALSE(ParseGuid(other)) << other;
}

TEST(StringExtensions, KnowsWholeAddresses) {
  for (const char* url : {"https://varnholt.example/a?b=c%20d#e", "mailto:a@b.c", "file:///tmp", "x:y"})
    EXPECT_TRUE(IsUrl(url)) << url;
  for (const char* url :
       {"", "varnholt.example", "/ships", "https:", "https://", "1x:y", "ht tp:x", "a:b c", "a:b%2"})
    EXPECT_FALSE(IsUrl(url)) << url;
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
