#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "base/reactive/Subject.h"
#include "engine/scene/SafeArea.h"
#include "engine/scene/Stage.h"
#include "tests/support/ExpectErrors.h"

namespace varnholt {
namespace {

// Writes down what happens to it.
class Diary : public Component {
 public:
  Diary(std::string& text, char name) : _text(text), _name(name) { WantFrames(); }
  ~Diary() override { Write('~'); }
  void OnEnable() override { Write('+'); }
  void OnDisable() override { Write('-'); }
  void Update(float) override {
    Write('u');
    if (duringUpdate) duringUpdate();
  }
  void LateUpdate(float) override { Write('l'); }
  std::function<void()> duringUpdate;

 private:
  void Write(char what) { (_text += what) += _name; }
  std::string& _text;
  char _name;
};

struct SceneTest : testing::Test {
  std::string TakeDiary() { return std::exchange(diary, {}); }
  void Frame() {
    stage.Update(0.1f);
    stage.LateUpdate(0.1f);
    stage.EndFrame();
  }
  std::string diary;
  Stage stage;
  Canvas& canvas = stage.AddCanvas("Hud", SortingLayer::HudOverlay);
};

TEST_F(SceneTest, HiddenNodesStandStill) {
  Node& ship = canvas.Root().AddChild("Ship");
  Node& sail = ship.AddChild("Sail");
  sail.Add<Diary>(diary, 's');
  EXPECT_EQ(TakeDiary(), "+s");
  ship.SetVisible(false);
  sail.SetVisible(false);
  ship.SetVisible(true);  // the sail itself is still hidden
  Frame();
  EXPECT_EQ(TakeDiary(), "-s");
  sail.SetVisible(true);
  Frame();
  EXPECT_EQ(TakeDiary(), "+susls");
}

TEST_F(SceneTest, TheDestroyedFallSilentAtOnceAndGoWithTheFrame) {
  Node& ship = canvas.Root().AddChild("Ship");
  Diary& captain = ship.Add<Diary>(diary, 'c');
  ship.AddChild("Sail").Add<Diary>(diary, 's');
  Node& gull = canvas.Root().AddChild("Gull");
  gull.Add<Diary>(diary, 'g');
  const Subject<int> wind;
  wind.Subscribe(ship.Life(), [this] { diary += "wind"; });
  captain.duringUpdate = [&] {
    ship.Find("Sail")->Destroy();
    ship.Destroy();
    ship.Destroy();
    wind.OnNext(1);
    EXPECT_EQ(canvas.Root().Find("Ship"), nullptr);
  };
  TakeDiary();
  stage.Update(0.1f);
  EXPECT_EQ(TakeDiary(), "uc-s-cug");
  stage.EndFrame();
  EXPECT_EQ(canvas.Root().Children().size(), 1u);
  std::string gone = TakeDiary();
  EXPECT_TRUE(gone == "~c~s" || gone == "~s~c") << gone;
  Frame();
  EXPECT_EQ(TakeDiary(), "uglg");
}

TEST_F(SceneTest, OneBrokenUpdateDoesNotStopTheOthers) {
  const ExpectErrors errors;
  canvas.Root().AddChild("Leak").Add<Diary>(diary, 'a').duringUpdate = [] {
    throw std::runtime_error("leak");
  };
  canvas.Root().AddChild("Whole").Add<Diary>(diary, 'b');
  TakeDiary();
  Frame();
  EXPECT_EQ(TakeDiary(), "uaublalb");
  EXPECT_EQ(errors.Texts(), std::vector<std::string>{"leak"});
}

TEST_F(SceneTest, ACanvasLeavesWithItsOwnerEvenInTheMiddleOfAFrame) {
  Disposer game;
  Canvas& panels = stage.AddCanvas(game, "Panels", SortingLayer::Panels);
  panels.Root().AddChild("Logbook").Add<Diary>(diary, 'p').duringUpdate = [&] { game.Dispose(); };
  canvas.Root().AddChild("Coin").Add<Diary>(diary, 'c');
  TakeDiary();
  Frame();
  EXPECT_EQ(TakeDiary(), "up-puclc~p");
  EXPECT_EQ(stage.Canvases().size(), 1u);
  EXPECT_EQ(stage.Find("Panels"), nullptr);
}

TEST_F(SceneTest, FindsByPathsWithStepsLeftOut) {
  Node& panel = canvas.Root().AddChild("ShipPanelView");
  panel.AddChild("Frame").AddChild("Button").AddChild("Label");
  Node& other = canvas.Root().AddChild("DockPanelView");
  Node& label = other.AddChild("Button").AddChild("Label");
  EXPECT_EQ(canvas.Root().Find("DockPanelView/Label"), &label);
  EXPECT_EQ(canvas.Root().Find("ShipPanelView/Button/Label")->Path(), "ShipPanelView/Frame/Button/Label");
  EXPECT_EQ(canvas.Root().Find("Label/Button"), nullptr);
}

// Where the middle and the upper right corner of a node end up on a screen of 1080 × 1920.
TEST_F(SceneTest, NodesHangOnTheirParents) {
  stage.Resize({1080, 1920});
  Node& panel = canvas.Root().AddChild("Panel");
  panel.SetSize({400, 200});
  panel.SetPosition({100, 0});
  const struct {
    Vec2 anchorMin, anchorMax, pivot, position, size;
    Vec2 middle, corner;
  } cases[] = {
      {{0.5f, 0.5f}, {0.5f, 0.5f}, {0.5f, 0.5f}, {0, 0}, {100, 50}, {640, 960}, {690, 985}},
      {{1, 1}, {1, 1}, {1, 1}, {-10, -20}, {100, 50}, {780, 1015}, {830, 1040}},
      {{0, 0}, {1, 1}, {0.5f, 0.5f}, {0, 0}, {-20, -20}, {640, 960}, {830, 1050}},
      {{0, 0}, {1, 0}, {0, 0}, {10, 10}, {-20, 30}, {640, 885}, {830, 900}},
  };
  for (const auto& c : cases) {
    Node& node = panel.AddChild("Node");
    node.SetAnchors(c.anchorMin, c.anchorMax);
    node.SetPivot(c.pivot);
    node.SetPosition(c.position);
    node.SetSize(c.size);
    const auto onScreen = [&](Vec2 share) {
      return canvas.ToScreen()(node.ToCanvas()(node.Area().At(share)));
    };
    EXPECT_EQ(onScreen({0.5f, 0.5f}), c.middle) << &c - cases;
    EXPECT_EQ(onScreen({1, 1}), c.corner) << &c - cases;
  }
}

TEST_F(SceneTest, TallScreensShowMoreWideOnesLeaveRoom) {
  const struct {
    Vec2 pixels, units;
  } cases[] = {{{1080, 1920}, {1080, 1920}},
               {{540, 960}, {1080, 1920}},
               {{1080, 2400}, {1080, 2400}},
               {{1920, 1080}, {3413.333f, 1920}}};
  for (const auto& c : cases) {
    stage.Resize(c.pixels);
    EXPECT_NEAR(stage.Units().x, c.units.x, 0.01) << c.pixels.x << " × " << c.pixels.y;
    EXPECT_NEAR(stage.Units().y, c.units.y, 0.01) << c.pixels.x << " × " << c.pixels.y;
  }
}

TEST_F(SceneTest, ContentStaysClearOfNotches) {
  stage.Resize({540, 960});
  Node& content = canvas.Root().AddChild("Content");
  content.Add<SafeArea>(stage, SafeArea::Free{.bottom = 50});
  stage.SetUnsafe({.bottom = 20, .top = 40});
  Frame();
  const Rect area = content.Area();
  EXPECT_EQ(content.ToCanvas()(area.min), (Vec2{-540, -960}));  // the layout left 50 units, the bar takes 40
  EXPECT_EQ(content.ToCanvas()(area.Max()), (Vec2{540, 880}));
}

TEST_F(SceneTest, TheCameraSeesTheSamePlaceThatItShows) {
  stage.Resize({1080, 1920});
  stage.Look({300, -200}, 480);
  EXPECT_EQ(stage.ToWorld({540, 960}), (Vec2{300, -200}));
  EXPECT_EQ(stage.ToWorld({540, 1920}), (Vec2{300, 280}));
  EXPECT_EQ(stage.AddWorld("Sea").ToScreen()({300, 280}), (Vec2{540, 1920}));
}

}  // namespace
}  // namespace varnholt
