#include <gtest/gtest.h>

#include "engine/render/DrawList.h"
#include "engine/scene/Node.h"
#include "engine/text/Letters.h"
#include "engine/text/Text.h"

namespace varnholt {
namespace {

class TextTest : public testing::Test, private ISprites {
 protected:
  const Sprite& Find(std::string_view) const override { return _gem; }
  bool Has(std::string_view name) const override { return name == "gem"; }

  TextLayout LaidOut(std::string_view markup, float wrapWidth = 0, Align align = Align::Left) {
    return TextLayout::Of(markup, _style, align, wrapWidth, _letters.typeface, *this);
  }
  // How many letters stand in each line.
  std::string Lines(std::string_view markup, float wrapWidth) {
    std::vector<std::pair<float, int>> lines;
    for (const auto& letter : LaidOut(markup, wrapWidth).letters) {
      if (lines.empty() || lines.back().first != letter.pen.y) lines.push_back({letter.pen.y, 0});
      ++lines.back().second;
    }
    std::string counts;
    for (const auto& [y, count] : lines) counts += std::to_string(count) + " ";
    return counts;
  }

  Sprite _gem{"gem", 0, {{0, 0}, {100, 50}}, {100, 50}, {0.5f, 0.5f}, {}};
  Letters _letters{*this};
  TextStyle _style{.name = "body", .size = 30};
  Node _node{"Label"};
};

TEST_F(TextTest, BreaksLinesBetweenWordsOnly) {
  const float width = LaidOut("ships sail").size.x + 1;
  EXPECT_EQ(Lines("ships sail home", width), "9 4 ");
  EXPECT_EQ(Lines("ships <color=red>sa</color>il home", width), "9 4 ");
  EXPECT_EQ(Lines("ships <nobr>sail home</nobr>", width), "5 9 ");
  EXPECT_EQ(Lines("a<br>bc", 0), "1 2 ");
  EXPECT_EQ(Lines("ships sail home", 0), "13 ");
}

TEST_F(TextTest, StandsAroundItsMiddle) {
  const float width = LaidOut("mmmm").size.x;
  const std::pair<Align, float> cases[] = {
      {Align::Left, 0}, {Align::Center, -width / 2}, {Align::Right, -width}};
  for (const auto& [align, left] : cases) EXPECT_EQ(LaidOut("mmmm<br>m", 0, align).letters[0].pen.x, left);
  const TextLayout lines = LaidOut("m<br>m<br>m");
  EXPECT_NEAR(lines.letters[1].pen.y, -0.35f * 30, 0.01);
  EXPECT_NEAR(lines.letters[0].pen.y + lines.letters[2].pen.y, 2 * lines.letters[1].pen.y, 0.01);
  // A large word makes room for itself.
  EXPECT_GT(LaidOut("m<br><size=60>m").size.y, LaidOut("m<br>m").size.y + 30);
}

TEST_F(TextTest, NoLetterIsTooLargeToBeDrawn) {
  for (const char* size : {"50011", "1e30", "+1e30", "9e9%", "inf", "nan", "-inf", "nan%"}) {
    const TextLayout layout = LaidOut("<size=" + std::string(size) + ">m");
    ASSERT_EQ(layout.letters.size(), 1u) << size;
    EXPECT_TRUE(layout.letters[0].size >= 1 && layout.letters[0].size <= 500) << size;
  }
}

TEST_F(TextTest, IconsAreAsHighAsTheLetters) {
  const TextLayout layout = LaidOut("5<sprite name=\"gem\">");
  ASSERT_EQ(layout.icons.size(), 1u);
  EXPECT_FLOAT_EQ(layout.icons[0].area.size.x, 66);
  EXPECT_FLOAT_EQ(layout.icons[0].area.size.y, 33);
  EXPECT_FLOAT_EQ(layout.icons[0].area.Center().y, 0);
  EXPECT_EQ(LaidOut("<sprite name=\"pearl\">").letters.size(), 5u) << "what nobody drew shows its name";
}

TEST_F(TextTest, ALinkIsFoundUnderTheFingerAlsoBetweenItsWords) {
  _node.SetSize({400, 100});
  Text& text = _node.Add<Text>(_letters, _style, Align::Left);
  text.SetText("Our <link=\"terms\"><u>terms of use</u></link> and <link=\"data\">data</link>");
  std::string found;
  for (float x = -200; x < 200; x += 2) {
    const std::string link = text.LinkAt({x, 0});
    if (found.empty() || found.substr(found.rfind(' ') + 1) != link) found += " " + link;
  }
  EXPECT_EQ(found, "  terms  data ");
  EXPECT_EQ(text.LinkAt({-100, 40}), "");
}

TEST_F(TextTest, ShrinksToItsRoom) {
  DrawList list;
  Text& text = _node.Add<Text>(_letters, _style);
  text.SetText("1234567890");
  const float wanted = text.PreferredSize().x;
  _node.SetSize({wanted / 2, 50});
  text.Draw(list);
  const float middle = text.PreferredSize().x;
  EXPECT_EQ(middle, wanted) << "what it would like does not depend on what it gets";
  ASSERT_FALSE(list.Vertices().empty());
  float left = 0, right = 0;
  for (const auto& vertex : list.Vertices()) {
    left = std::min(left, vertex.at.x);
    right = std::max(right, vertex.at.x);
  }
  EXPECT_NEAR(right - left, wanted / 2, 3);
}

TEST_F(TextTest, LettersAreDrawnOnceAndTheNarrowOnesAreNarrower) {
  GlyphPage& page = _letters.page;
  std::vector<Typeface::Letter> letters;
  const float width = _letters.typeface.Shape("1234567890", false, letters);
  EXPECT_LT(_letters.typeface.Shape("1234567890", true, letters), width * 0.95f);
  const GlyphPage::Glyph plain = page.Find(letters[0].glyph, 30, 0);
  const std::uint64_t version = page.Page().version;
  EXPECT_EQ(page.Find(letters[0].glyph, 30, 0).onPage, plain.onPage);
  EXPECT_EQ(page.Page().version, version);
  const Rect grown = page.Find(letters[0].glyph, 30, 0.1f).area;
  EXPECT_NEAR(grown.size.x, plain.area.size.x + 6, 1.5) << "0.1 em to each side";
  EXPECT_FALSE(page.Find(letters[0].glyph, 30, 0.1f).onPage.Overlaps(plain.onPage));
}

TEST_F(TextTest, AFullPageBeginsAnew) {
  GlyphPage& page = _letters.page;
  const std::int32_t epoch = page.Epoch();
  std::vector<Typeface::Letter> letters;
  _letters.typeface.Shape("m", false, letters);
  for (float size = 200; page.Epoch() == epoch && size < 500; ++size) page.Find(letters[0].glyph, size, 0);
  EXPECT_NE(page.Epoch(), epoch);
  EXPECT_EQ(page.Find(letters[0].glyph, 5000, 0).onPage.size, Vec2()) << "too large for any page";
}

TEST(Typeface, NoFigureTearsANumberApart) {
  const Typeface typeface;
  for (const char figure : std::string("0123456789")) {
    std::vector<Typeface::Letter> letters;
    typeface.Shape(std::string(2, figure), false, letters);
    ASSERT_EQ(letters.size(), 2u);
    const float width = static_cast<float>(typeface.Draw(letters[0].glyph, 1000, 0).width) / 1000;
    EXPECT_LT(letters[1].at - letters[0].at - width, 0.14f) << figure;
  }
}

TEST(Typeface, TellsWhatBringsItWhenItIsMissing) {
  try {
    const Typeface quill("/nowhere/Quill.ttf");
    FAIL();
  } catch (const std::exception& error) {
    EXPECT_NE(std::string(error.what()).find("/nowhere/Quill.ttf"), std::string::npos);
    EXPECT_NE(std::string(error.what()).find("fonts-quicksand"), std::string::npos);
  }
}

}  // namespace
}  // namespace varnholt
