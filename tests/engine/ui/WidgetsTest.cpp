#include "engine/scene/Picture.h"
#include "engine/ui/LayoutGroup.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/ui/ReactiveCommand.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/SwitchToggle.h"
#include "engine/ui/Toggle.h"
#include "tests/engine/ui/Screen.h"

namespace varnholt {
namespace {

class WidgetsTest : public Screen {
 protected:
  Node& Box(Node& parent, Vec2 size) {
    Node& box = parent.AddChild("Box");
    box.SetSize(size);
    return box;
  }
  // Where it stands, in the coordinates of the screen's middle.
  static Rect Area(const Node& node) { return {node.ToCanvas()(node.Area().min), node.Area().size}; }
};

TEST_F(WidgetsTest, RowsColumnsAndGridsPutTheirChildrenInOrder) {
  using Rules = LayoutGroup::Rules;
  const struct {
    const char* what;
    Rules rules;
    std::vector<Vec2>
        corners;  // of boxes 40 × 20, 20 × 40 and 20 × 20 in a frame of 200 × 200, from its middle
  } cases[]{
      {"row", Rules{0, {10, 0}, {5, 0}, {0, 0.5f}, false}, {{-95, -10}, {-45, -20}, {-15, -10}}},
      {"column", Rules{1, {0, 10}, {0, 5}, {0.5f, 1}, false}, {{-20, 75}, {-10, 25}, {-10, -5}}},
      {"column, right", Rules{1, {0, 0}, {0, 0}, {1, 0}, false}, {{60, -40}, {80, -80}, {80, -100}}},
      {"grid", Rules{2, {10, 10}, {0, 0}, {0, 1}, false}, {{-100, 80}, {-50, 60}, {-100, 30}}},
  };
  for (const auto& expected : cases) {
    Node& frame = Put<LayoutGroup>(_root, "Frame", {}, {200, 200}, expected.rules).Owner();
    std::vector<Node*> boxes{&Box(frame, {40, 20}), &Box(frame, {20, 40}), &Box(frame, {20, 20})};
    Frames(1);
    for (std::size_t i = 0; i < boxes.size(); ++i)
      EXPECT_EQ(Area(*boxes[i]).min, expected.corners[i])
          << expected.what << " " << i << ": " << Area(*boxes[i]).min.x << " " << Area(*boxes[i]).min.y;
  }
}

TEST_F(WidgetsTest, WhatStretchesFillsItsColumn) {
  Node& frame =
      Put<LayoutGroup>(_root, "Frame", {}, {300, 200}, LayoutGroup::Rules{1, {0, 10}, {}, {0, 1}}).Owner();
  Box(frame, {100, 50});
  Node& wide = Box(frame, {-20, 50});
  wide.SetAnchors({0, 0}, {1, 0});
  Frames(1);
  EXPECT_EQ(Area(wide), (Rect{{-140, -10}, {280, 50}}));
  frame.SetSize({400, 200});
  Frames(1);
  EXPECT_EQ(Area(wide), (Rect{{-190, -10}, {380, 50}}));
}

TEST_F(WidgetsTest, AFittingFrameGrowsWithWhatIsInItInTheSameFrame) {
  const LayoutGroup::Rules column{1, {0, 10}, {0, 0}, {0.5f, 1}, true};
  Node& outer = Put<LayoutGroup>(_root, "Outer", {}, {}, column).Owner();
  Node& inner = Put<LayoutGroup>(outer, "Inner", {}, {}, column).Owner();
  Node& last = Box(outer, {100, 50});
  Box(inner, {100, 50});
  Node& second = Box(inner, {100, 50});
  Frames(1);
  EXPECT_EQ(outer.Size(), (Vec2{100, 170}));
  second.SetVisible(false);
  Frames(1);
  EXPECT_EQ(outer.Size(), (Vec2{100, 110}));
  EXPECT_EQ(Area(last).min.y, -55);
}

TEST_F(WidgetsTest, AListScrollsBetweenItsEnds) {
  Node& window = _root.AddChild("Window");
  window.SetSize({300, 400});
  Node& content =
      Put<LayoutGroup>(window, "Content", {}, {}, LayoutGroup::Rules{1, {}, {}, {0, 1}, true}).Owner();
  std::vector<Node*> items;
  for (int i = 0; i < 10; ++i) items.push_back(&Box(content, {300, 100}));
  auto& list = window.Add<ScrollView>();
  const auto scrolled = [&] { return content.Position().y; };

  list.ScrollTo(*items[3]);  // before anything was laid out
  EXPECT_EQ(scrolled(), 300);
  EXPECT_EQ(Area(*items[3]).Max().y, 200);
  EXPECT_EQ(list.PlaceFor(*items[3], 20).y, 320);
  list.ScrollTo(*items[9]);
  EXPECT_EQ(scrolled(), 600) << "there is no more";
  for (int i = 0; i < 8; ++i) items[static_cast<std::size_t>(i)]->Destroy();
  Frames(2);
  EXPECT_EQ(scrolled(), 0) << "all that is left fits in";

  while (content.Children().size() < 20) Box(content, {300, 100});
  Frames(1);
  Down({});
  Move({0, 30});
  EXPECT_EQ(scrolled(), 30);
  Up({0, 30});
  Frames(1);
  EXPECT_EQ(scrolled(), 60) << "thrown on at the finger's speed";
  Frames(300);
  const float rest = scrolled();
  EXPECT_GT(rest, 300);
  EXPECT_LT(rest, 600);
  Frames(10);
  EXPECT_EQ(scrolled(), rest);
  Down({});
  Move({0, -3000});
  EXPECT_EQ(scrolled(), 0);
  Up({0, -3000});
}

TEST_F(WidgetsTest, AFingerMovesTheListThatGoesItsWay) {
  const auto list = [&](Node& parent, ScrollView::Along along) -> ScrollView& {
    Node& window = parent.AddChild("Window");
    window.SetSize({300, 300});
    window.AddChild("Content").SetSize({900, 900});
    return window.Add<ScrollView>(along);
  };
  const auto& outer = list(_root, ScrollView::Along::Y);
  const auto& inner = list(outer.Content(), ScrollView::Along::X);
  inner.Owner().SetPosition({0, 300});  // in the window
  Down({0, 0});
  Move({-50, 20});
  Up({-50, 20});
  EXPECT_EQ(inner.Content().Position().x, -50);
  EXPECT_EQ(outer.Content().Position().y, 0);
  Down({0, 0});
  Move({-20, 50});
  Up({-20, 50});
  EXPECT_EQ(outer.Content().Position().y, 50);
}

TEST_F(WidgetsTest, ASwitchThatStartsOnStandsOnTheOtherSide) {
  Node& node = Put<Toggle>(_root, "Sound", {}, {140, 120}).Owner();
  node.Add<Picture>(_wood);
  Node& handle = Put<Picture>(node, "Handle", {-30, 0}, {60, 60}, _wood).Owner();
  node.Get<Toggle>()->SetOn(true);
  const Color off = Color::Rgb(0x909090), on = Color::Rgb(0x00FF00);
  node.Add<SwitchToggle>(_toolkit, SwitchToggle::Colors{off, {}}, SwitchToggle::Colors{on, {}});
  EXPECT_EQ(handle.Position().x, 30);
  EXPECT_EQ(node.Get<Picture>()->Tint(), on);
  Tap({});
  EXPECT_FALSE(node.Get<Toggle>()->IsOn().Value());
  Frames(5);
  EXPECT_GT(handle.Position().x, -30);
  EXPECT_LT(handle.Position().x, 30);
  Frames(20);
  EXPECT_EQ(handle.Position().x, -30);
  EXPECT_EQ(node.Get<Picture>()->Tint(), off);
}

TEST_F(WidgetsTest, AButtonGivesItsCommandWhileThatCanBeCarriedOut) {
  auto& button = Put<ReactiveButton>(_root, "Sail", {}, {200, 200}, _toolkit);
  const ReactiveProperty<bool> windy(false);
  const ReactiveCommand sail(windy);
  int sailed = 0;
  sail.Subscribe(_root.Life(), [&] { ++sailed; });
  BindTo(_root.Life(), sail, button);
  Tap({});
  EXPECT_FALSE(sail.Execute() || button.Interactable() || sailed);
  windy.Set(true);
  Tap({});
  EXPECT_EQ(sailed, 1);
}

}  // namespace
}  // namespace varnholt
