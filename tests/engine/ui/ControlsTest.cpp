#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/WritingField.h"
#include "engine/views/CarefulButton.h"
#include "engine/views/ViewLoader.h"
#include "tests/engine/ui/Screen.h"

namespace varnholt {
namespace {

// What a player moves, ticks and writes in, as layouts describe it.
class ControlsTest : public Screen {
 protected:
  Node& Build(const std::string& layout) {
    Write("views/Control.xml", layout);
    return _loader.Load("Control", _root);
  }
  static std::string Reads(const Node& node, const char* part) {
    return node.Find(part)->Get<Text>()->Shown();
  }

  ViewLoader _loader{Write("views/empty.xml", "<View/>").parent_path(), _toolkit};
};

TEST_F(ControlsTest, AHandleFollowsTheFingerAlongItsCourse) {
  const Node& node = Build(R"(<Slider size="440 100">
      <Bar name="Course" at="center" size="400 80"><Picture name="Fill" sprite="wood"/></Bar>
      <Node name="Handle" size="60 60"/></Slider>)");
  Slider& slider = *node.Get<Slider>();
  const Node& handle = *node.Find("Handle");
  const auto at = [&] { return handle.ToCanvas().at.x; };
  EXPECT_EQ(at(), -200);
  Tap({100, 0});
  EXPECT_FLOAT_EQ(slider.Value().Value(), 0.75f);
  Down({-100, 10});
  Move({0, -300});
  EXPECT_FLOAT_EQ(slider.Value().Value(), 0.5f) << "wherever the finger goes";
  EXPECT_EQ(at(), 0);
  Move({900, 0});
  Up({900, 0});
  EXPECT_EQ(slider.Value().Value(), 1);
  slider.SetValue(0.25f);
  EXPECT_EQ(at(), -100);
  EXPECT_EQ(node.Find("Course")->Get<ProgressBar>()->Value(), 0.25f);
}

TEST_F(ControlsTest, ABoxIsTickedAsItsLayoutShowsIt) {
  for (const bool ticked : {true, false}) {
    const Node& box =
        Build(std::string(R"(<Toggle size="100 100"><Picture name="Checked" sprite="wood" hidden=")") +
              (ticked ? "false" : "true") + R"("/></Toggle>)");
    EXPECT_EQ(box.Get<Toggle>()->IsOn().Value(), ticked);
    Tap({});
    EXPECT_EQ(box.Get<Toggle>()->IsOn().Value(), !ticked);
    EXPECT_EQ(box.Find("Checked")->Visible(), !ticked);
  }
}

TEST_F(ControlsTest, TheKeyboardWritesIntoWhatWasTapped) {
  const Node& node = Build(R"(<Node size="800 400">
      <WritingField name="Name" at="top" size="700 120"><Text name="Written" style="label" at="left" size="600 60"/>
        <Picture name="Caret" sprite="wood" at="left" size="5 60"/></WritingField>
      <WritingField name="Town" at="bottom" size="700 120"><Text name="Written" style="label" size="600 60"/></WritingField>
    </Node>)");
  const auto& name = *node.Find("Name")->Get<WritingField>();
  std::vector<std::string> entered;
  name.OnEntered().Subscribe(_root.Life(), [&](const std::string& text) { entered.push_back(text); });
  const Node& caret = *node.Find("Name/Caret");

  _engine.events.Write("nobody listens");
  EXPECT_FALSE(_engine.events.IsWriting());
  Tap({0, 140});
  EXPECT_TRUE(_engine.events.IsWriting());
  Frames(1);
  EXPECT_TRUE(caret.Visible());
  const float before = caret.Position().x;
  _engine.events.Write("Jö");
  _engine.events.Write("\b<br>rg");
  EXPECT_EQ(Reads(node, "Name/Written"), "Jbr>rg") << "a letter of two bytes is one, and marks are none";
  EXPECT_GT(caret.Position().x, before);
  _engine.events.Write("\b\b\b\b\b\b\b\b\b\bAda\nlost");
  EXPECT_FALSE(_engine.events.IsWriting());
  EXPECT_FALSE(caret.Visible());
  EXPECT_EQ(entered, (std::vector<std::string>{"Ada"}));

  Tap({0, 140});
  _engine.events.Write("m");
  Tap({0, -140});
  _engine.events.Write("Varnholt");
  EXPECT_EQ(entered.back(), "Adam") << "done with it by going on to the next";
  EXPECT_EQ(Reads(node, "Town/Written"), "Varnholt");
}

TEST_F(ControlsTest, PagesComeToRestWhereTheyBegin) {
  Node& book = Build(R"(<Scroll along="x" pages="true" size="500 300">
      <Row name="Content" at="left" fit="true"><Node size="500 300"/><Node size="500 300"/><Node size="500 300"/></Row>
    </Scroll>)");
  auto& pages = *book.Get<ScrollView>();
  const auto at = [&] { return std::lround(pages.Content().Position().x); };
  const auto drag = [&](float to, int rests) {
    Down({});
    for (int step = 1; step <= 5; ++step) {
      Move({to * static_cast<float>(step) / 5, 0});
      Frames(1);
    }
    Frames(rests);
    Up({to, 0});
    Frames(90);
  };
  drag(-200, 10);
  EXPECT_EQ(at(), 0) << "not far enough";
  drag(-300, 10);
  EXPECT_EQ(at(), -500);
  drag(-100, 0);
  EXPECT_EQ(at(), -1000) << "thrown";
  pages.TurnPage(1);
  Frames(90);
  EXPECT_EQ(at(), -1000) << "there is no more";
  pages.TurnPage(-1);
  pages.TurnPage(-1);
  Frames(90);
  EXPECT_EQ(at(), 0);
}

TEST_F(ControlsTest, AShortRowLiesInTheMiddle) {
  const Node& row = Build(R"(<Scroll along="x" size="500 100">
      <Node name="Content" at="left" size="300 100"/></Scroll>)");
  Frames(1);
  EXPECT_EQ(row.Get<ScrollView>()->Content().Position().x, 100);
}

TEST_F(ControlsTest, ACarefulButtonListensLater) {
  Node& node = Build(R"(<Button size="300 100" still="true">
      <Bar name="Wait" size="300 100"><Picture name="Fill" sprite="wood"/></Bar></Button>)");
  CarefulButton careful(node);
  int pressed = 0;
  careful.Button().OnClickAsObservable().Subscribe(node.Life(), [&] { ++pressed; });
  careful.ListenAfter(2, _engine.tweens);
  Frames(60);
  Tap({});
  EXPECT_EQ(pressed, 0);
  EXPECT_NEAR(node.Find("Wait")->Get<ProgressBar>()->Value(), 0.5f, 0.02f);
  Frames(62);
  Tap({});
  EXPECT_EQ(pressed, 1);
}

}  // namespace
}  // namespace varnholt
