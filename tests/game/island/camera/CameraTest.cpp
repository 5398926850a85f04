#include <cmath>

#include "engine/scene/Stage.h"
#include "game/island/camera/AllowsRestrictedCameraMovement.h"
#include "game/island/camera/GameCameraConfig.h"
#include "game/island/camera/GameCameraModel.h"
#include "tests/engine/ui/Screen.h"
#include "tests/support/AnalyticsLogger.h"

namespace varnholt {
namespace {

// One unit of the interface is one pixel, and at first one of the island, too.
class CameraTest : public Screen {
 protected:
  struct Wood : PanelView {
    Wood(CameraTest& test, const char* name)
        : PanelView(test._life, test._engine.stage, test._loader, name) {}
    AroundPanel Around() const override { return {}; }
  };
  struct Window final : Wood, AllowsRestrictedCameraMovement {
    using Wood::Wood;
  };

  CameraTest() {
    _camera.SetBounds({{-2000, -3000}, {4000, 6000}});
    _camera.Initialize();
    Frames(2);
  }
  // What lies under a point of the screen, counted from its middle.
  Vec2 Under(Vec2 at) const { return _engine.stage.ToWorld(Pixel(at)); }
  void Rest() { Frames(60); }

  const std::filesystem::path _views = (Write("views/Window.xml", "<View><Node name=\"PanelRoot\"/></View>"),
                                        Write("views/Wall.xml", "<View><Node name=\"PanelRoot\"/></View>"))
                                           .parent_path();
  Disposer _life;
  ViewLoader _loader{_views, _toolkit};
  PanelManagementService _panels{_life};
  TutorialSavegame _savegame;
  AnalyticsLogger _diary;
  TutorialPersistence _tutorial{_life, _savegame, _diary};
  GameCameraModel _camera{
      _life,          _engine.stage, _engine.tweens, _engine.scheduler, _engine.dispatcher,
      _engine.events, _panels,       _tutorial};
};

void ExpectNear(Vec2 a, Vec2 b, float distance = 1) {
  EXPECT_NEAR(a.x, b.x, distance);
  EXPECT_NEAR(a.y, b.y, distance);
}

TEST(CameraPosition, StaysWithinTheBounds) {
  const Rect bounds{{-1000, -2000}, {3000, 3000}};
  const Vec2 screen{540, 960};  // with a zoom of 960 it sees 540 to each side
  for (const auto& [at, clamped] : std::initializer_list<std::pair<Vec2, Vec2>>{
           {{0, 0}, {0, 0}}, {{-900, 500}, {-460, 40}}, {{5000, -5000}, {1460, -1040}}})
    EXPECT_EQ(ClampCameraPosition({at, 960}, screen, bounds), clamped) << at.x << " " << at.y;
  EXPECT_EQ(ClampCameraPosition({{0, 0}, 1800}, screen, bounds).y, -200) << "too small: the lower end counts";
}

TEST_F(CameraTest, TheIslandFollowsTheFingerAndGlidesOut) {
  Down({100, 100});
  Move({104, 100});
  Frames(1);
  EXPECT_EQ(Under({}), GameCameraConfig::FirstCameraPosition) << "it may still become a tap";
  Move({120, 100});
  Frames(1);
  const Vec2 held = Under({120, 100});
  for (float way = 0; way < 300; way += 30) {
    Move({120 - way, 100 + way});
    Frames(1);
    ExpectNear(Under({120 - way, 100 + way}), held);
  }
  const Vec2 released = _camera.Position();
  Up({-150, 370});
  Rest();
  const Vec2 rested = _camera.Position();
  EXPECT_GT(rested.x, released.x + 50);
  EXPECT_LT(rested.y, released.y - 50);
  Frames(10);
  EXPECT_EQ(_camera.Position(), rested);

  Down({});
  for (float x = 100; x < 4000; x += 100) {
    Move({x, 0});
    Frames(1);
  }
  EXPECT_FLOAT_EQ(_camera.Position().x, -2000 + 540) << "the world ends there";
}

TEST_F(CameraTest, TwoFingersKeepWhatIsBetweenThem) {
  Down({-100, 200}, 1);
  Down({100, 200}, 2);
  Frames(1);
  const Vec2 held = Under({0, 200});
  for (float apart = 100; apart < 140; apart += 10) {
    Move({-apart, 200 - apart}, 1);
    Move({apart, 200 + apart}, 2);
    Frames(1);
    ExpectNear(Under({0, 200}), held);
  }
  EXPECT_LT(_camera.Zoom().Value(), 800);
  const Vec2 before = _camera.Position();
  Up({-130, 70}, 1);
  Frames(3);
  ExpectNear(_camera.Position(), before, 0.01f);
  const Vec2 heldByOne = Under({130, 330});
  Move({0, 0}, 2);
  Frames(1);
  ExpectNear(Under({}), heldByOne);

  // Both at one point: nobody can tell how far that is.
  Down({0, 0}, 3);
  Frames(2);
  EXPECT_TRUE(std::isfinite(_camera.Zoom().Value()));
}

TEST_F(CameraTest, TheWheelZoomsWhereTheMouseIs) {
  Move({200, 300});
  const Vec2 held = Under({200, 300});
  for (int step = 0; step < 10; ++step) {
    _engine.events.Wheel(1);
    Frames(10);
    ExpectNear(Under({200, 300}), held);
  }
  EXPECT_FLOAT_EQ(_camera.Zoom().Value(), 960 * GameCameraConfig::MinZoom);
}

TEST_F(CameraTest, OnlyPanelsThatLeaveRoomLetTheIslandMove) {
  Window window(*this, "Window");
  Wood wall(*this, "Wall");
  Put<Touchable>(window.Root(), "Glass", {0, -500}, {1080, 600});
  const Node& area = *window.Root().Find("Glass");
  const auto drags = [this](Vec2 from) {
    const Vec2 before = _camera.Position();
    Down(from);
    for (const float way : {50.f, 100.f}) {
      Move(from + Vec2{way, 0});
      Frames(1);
    }
    Up(from + Vec2{100, 0});
    Rest();
    const bool moved = _camera.Position() != before;
    _camera.SetPositionAndZoom({}, 960);
    return moved;
  };
  EXPECT_TRUE(drags({0, 400}));
  _panels.OpenPanel(window, false);
  _camera.AddRestrictArea(area);
  Frames(2);
  EXPECT_TRUE(drags({0, 400}));
  EXPECT_FALSE(drags({0, -400}));

  _panels.OpenPanel(wall, false);
  Frames(2);
  EXPECT_FALSE(drags({0, 400}));
  Node& pier = _engine.stage.AddWorld("World").Root().AddChild("Pier");
  pier.SetPosition({300, 200});
  _camera.LookAt(pier);
  Rest();
  // In the middle of what the lower panel leaves free.
  ExpectNear(Under({0, 380}), {300, 200}, 2);
  EXPECT_FALSE(drags({0, 400})) << "the panel is still open";
  _panels.ClosePanel(wall);
  Frames(2);
  EXPECT_TRUE(drags({0, 400}));
  _camera.LookAt(pier);
  Rest();
  ExpectNear(Under({0, 380}), {300, 200}, 2);  // the player had looked elsewhere
  _camera.SetStaticMode(true);
  EXPECT_FALSE(drags({0, 400}));
}

TEST_F(CameraTest, AResizedScreenShowsTheSamePlace) {
  _camera.SetPositionAndZoom({1400, -1000}, 960);
  _engine.stage.Resize({3000, 1920});
  Frames(1);
  EXPECT_LT(_camera.Position().x, 1000) << "the world ends there";
  _engine.stage.Resize({1080, 1920});
  Frames(1);
  EXPECT_EQ(_camera.Position(), (Vec2{1400, -1000}));
}

TEST_F(CameraTest, ShowsWhatWasChosenOnAPanel) {
  Window window(*this, "Window");
  Put<Touchable>(window.Root(), "Glass", {0, -500}, {1080, 600});
  _camera.AddRestrictArea(*window.Root().Find("Glass"));
  _panels.OpenPanel(window, false);
  Frames(2);
  Tap({0, 500});
  _camera.MakeSureIsVisible({400, 0});
  Rest();
  EXPECT_EQ(_camera.Position(), GameCameraConfig::FirstCameraPosition)
      << "a tap on the island itself: it is in sight";
  Tap({0, -500});
  _camera.MakeSureIsVisible({400, 0});
  Rest();
  EXPECT_NEAR(_camera.Position().x, 400, 2);
}

}  // namespace
}  // namespace varnholt
