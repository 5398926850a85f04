#include <gtest/gtest.h>

#include "engine/text/Markup.h"

namespace varnholt {
namespace {

// Each stretch with the looks that differ from plain text.
std::string Told(std::string_view markup) {
  std::string told;
  for (const TextSpan& span : ReadMarkup(markup)) {
    if (span.lineBreak) {
      told += "/";
      continue;
    }
    told += "[" + (span.icon.empty() ? span.text : "icon " + span.icon);
    if (span.color) {
      char color[16];
      std::snprintf(color, sizeof color, "|%02X%02X%02X%02X", span.color->r, span.color->g, span.color->b,
                    span.color->a);
      told += color;
    }
    if (span.SizeFor(30) != 30) told += "|" + std::to_string(static_cast<int>(span.SizeFor(30)));
    if (span.together) told += "|together";
    if (span.underlined) told += "|underlined";
    if (!span.link.empty()) told += "|to " + span.link;
    told += "]";
  }
  return told;
}

TEST(Markup, IsReadAsLooks) {
  const std::pair<const char*, const char*> cases[] = {
      {"Ahoy", "[Ahoy]"},
      {"a<br>b\nc", "[a]/[b]/[c]"},
      {"<color=#2A6E1C>+5</color> gold", "[+5|2A6E1CFF][ gold]"},
      {"<color=#2A6E1C80>+5", "[+5|2A6E1C80]"},
      {"<color=blue>sea</color>", "[sea|1F6FB8FF]"},
      {"a<size=+8>b<size=-3>c</size>d</size>e", "[a][b|38][c|35][d|38][e]"},
      {"<size=40>a<size=50%>b", "[a|40][b|15]"},
      {"<nobr>12 <sprite=\"InLineSprites\" name=\"gem\"></nobr>", "[12 |together][icon gem|together]"},
      {"<sprite name=\"gem\"></sprite>", "[icon gem]"},
      {"<link=\"https://varnholt.example/a=b\"><u>terms</u></link>",
       "[terms|underlined|to https://varnholt.example/a=b]"},
      {"<u><color=red>a</u>b</color>c", "[a|FF0000FF|underlined][b|FF0000FF][c]"},
      {"a</color>b", "[a][b]"},
      {"<b>1 < 2</b> <color=sea> <size=big> <sprite name=\"\">",
       "[<b>1 ][< 2][</b> ][<color=sea> ][<size=big> ][<sprite name=\"\">]"},
      {"", ""},
  };
  for (const auto& [markup, told] : cases) EXPECT_EQ(Told(markup), told) << markup;
}

}  // namespace
}  // namespace varnholt
