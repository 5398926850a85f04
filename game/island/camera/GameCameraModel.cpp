/*
 * Decides where the stage's camera looks. Each late frame Update passes fingers and wheel, less
 * those over restricted areas, to GameCameraTouchModel, while features move the camera at once or
 * by a tween from Travel. Both ways end in Look, which shows the view and remembers it as the
 * chosen one; Fit uses Show alone, so a resize doesn't overwrite that choice. The stage itself
 * holds the current position and zoom, and Now reads them back.
 */
#include "game/island/camera/GameCameraModel.h"

#include <cmath>

#include "base/reactive/Merge.h"
#include "base/reactive/Scheduler.h"
#include "engine/input/HitTest.h"
#include "game/island/camera/AllowsRestrictedCameraMovement.h"
#include "game/island/camera/GameCameraConfig.h"

namespace varnholt {

using Config = GameCameraConfig;

namespace {

constexpr float kWheelTime = 0.06f;  // seconds; the wheel turns in steps, the island doesn't

}  // namespace

GameCameraModel::GameCameraModel(IDisposer& life, Stage& stage, Tweens& tweening, Scheduler& time,
                                 const IDispatcher& dispatcher, const EventSystem& events,
                                 const PanelManagementService& panels, const TutorialPersistence& tutorial)
    : _life(life),
      _stage(stage),
      _tweening(tweening),
      _time(time),
      _dispatcher(dispatcher),
      _events(events),
      _panels(panels),
      _tutorial(tutorial),
      _zoom(stage.CameraSize()) {}

void GameCameraModel::Initialize() {
  _screen = _stage.Pixels();
  SetPositionAndZoom(Home().Position, Home().Zoom);
  const auto& open = _panels.OpenPanelViews();
  // Each opening or closing of a panel judges anew whether input is allowed, so a false given to
  // SetIsUserInputEnabled lasts only until then.
  Merge(open.ObserveAdd(), open.ObserveRemove()).Subscribe(_life, [this] {
    _time.NextFrame(_life, [this] { SetIsUserInputEnabled(true); });
  });
  _dispatcher.EveryLateFrame().Subscribe(_life, [this] { Update(); });
}

void GameCameraModel::Update() {
  const auto seconds = static_cast<float>((_time.GameTime() - _lastFrame).TotalSeconds());
  _lastFrame = _time.GameTime();
  if (_stage.Pixels() != _screen) Fit();
  // While input is shut out, fingers and wheel are forgotten. Otherwise the island would jump or
  // zoom late once input counts again.
  if (!_userInput || _staticMode || _way.Running()) {
    _fingers.Rest();
    _wheel = 0;
    return;
  }
  const Input& input = _events.Now();
  std::vector<Touch> fingers;
  // Where the touch began decides, not where it is now: a drag from the island may pass over a
  // panel, and one begun on a panel doesn't grip the island.
  for (const Touch& touch : input.touches)
    if (touch.inWorld && !touch.lifted && !IsRestricted(touch.from)) fingers.push_back(touch);
  const CameraPosition before = Now();
  CameraPosition camera = _fingers.Move(before, _screen, Zooms(), std::move(fingers), seconds);
  if (!IsRestricted(input.pointer)) _wheel += input.wheel;
  if (_wheel != 0) {
    // Takes a share of the remaining steps that depends on the time passed, so the pace is the
    // same at any frame rate: about 24% in a frame of 1/60 second. The last hundredth goes at
    // once, or the rest would linger.
    const float turned = std::abs(_wheel) < 0.01f ? _wheel : _wheel * (1 - std::exp(-seconds / kWheelTime));
    _wheel -= turned;
    camera = GameCameraTouchModel::Wheel(camera, _screen, Zooms(), input.pointer, turned);
  }
  // Without a change Look must not run: after a resize it would replace the chosen view with the
  // clamped one.
  if (camera != before) Look(camera, true);
}

void GameCameraModel::SetBounds(const Rect& bounds) {
  _bounds = bounds;
  Look(Now(), true);
}

// On a screen that was turned or resized all is as large as before. Turned back, it shows the same place.
void GameCameraModel::Fit() {
  _screen = _stage.Pixels();
  // A running tween aims at a zoom worked out for the old screen, so it is dropped.
  _way.Set({});
  Show({_chosen, ZoomFor(_chosenZoom)}, true);
}

void GameCameraModel::SetIsUserInputEnabled(bool enabled) {
  const auto& open = _panels.OpenPanelViews();
  // The cast yields null for a panel without that interface, and one such panel is enough to block
  // input. With no panel open, `enabled` alone decides.
  _userInput = enabled && std::ranges::all_of(open, [](const PanelView* panel) {
                 return dynamic_cast<const AllowsRestrictedCameraMovement*>(panel);
               });
}

IReadOnlyReactiveProperty<bool> GameCameraModel::Shows(const Node& place, IDisposer& life) const {
  return ToProperty(_dispatcher.EveryLateFrame().Select([this, &place](Unit) {
    const Vec2 middle = OnScreen(place).Center();
    return _panels.OpenPanelViews().Count() == 0 && Rect{{}, _stage.Pixels()}.Contains(middle) &&
           !IsRestricted(middle);
  }),
                    life);
}

void GameCameraModel::MakeSureIsVisible(Vec2 position) {
  if (IsRestricted(_events.Now().pointer)) MoveTo(position);
}

void GameCameraModel::SetPositionAndZoom(Vec2 position, float zoom) {
  _way.Set({});
  Look({position, zoom}, true);
}

void GameCameraModel::TweenTo(Vec2 position, float zoom, float seconds, Ease ease, bool clampToIsland) {
  Travel([position] { return position; }, zoom, seconds, ease, clampToIsland);
}

// Who has one ship should see all of her way.
CameraPosition GameCameraModel::Home() const {
  if (_tutorial.FirstShipBought().Value())
    return {Config::DefaultCameraPosition, ZoomFor(Config::DefaultZoom)};
  return {Config::FirstCameraPosition, ZoomFor(Config::FirstZoom)};
}

void GameCameraModel::GoHome() {
  TweenTo(Home().Position, Home().Zoom, Config::MoveDurationInSeconds, Ease::Default, true);
}

// Aims below the place, so that it appears in the middle of the free part. With the lower 40%
// covered and a zoom of 100, the camera looks 40 units lower and the place stands at 70% of the
// screen's height.
void GameCameraModel::MoveTo(Vec2 place) {
  // A panel may still be opening, and so the free part of the island shrinking.
  const auto target = [this, place] { return place - Vec2{0, RestrictedShare() * _stage.CameraSize()}; };
  Travel(target, ZoomFor(Config::FocusZoom), Config::MoveDurationInSeconds, Ease::Default, true);
}

void GameCameraModel::Travel(std::function<Vec2()> target, float zoom, float seconds, Ease ease, bool clamp) {
  const CameraPosition from = Now();
  const Ref<Tween> way = _way.Set(_tweening.Play(_life));
  way->Append(seconds,
              Count(0, 1,
                    [this, from, target = std::move(target), zoom, clamp](float share) {
                      // The zoom is set first, because target() may read the camera's size and
                      // needs that of this frame. The target is asked again each frame, while
                      // `from` stays fixed.
                      _stage.Look(Position(), from.Zoom + (zoom - from.Zoom) * share);
                      Look({from.Position + (target() - from.Position) * share, _stage.CameraSize()}, clamp);
                    }),
              ease)
      .Wait(Config::MoveEndDelayInSeconds);
}

void GameCameraModel::Look(const CameraPosition& camera, bool clamp) {
  Show(camera, clamp);
  // Read back from the stage, so the clamped place is remembered and not the one asked for.
  _chosen = Position();
  _chosenZoom = InterfaceScale();
}

void GameCameraModel::Show(const CameraPosition& camera, bool clamp) {
  // Only the upper limit holds here: features may go closer than MinZoom, fingers and wheel may
  // not.
  const float zoom = clamp ? std::min(camera.Zoom, Zooms().max) : camera.Zoom;
  _stage.Look(
      clamp ? ClampCameraPosition({camera.Position, zoom}, _stage.Pixels(), _bounds) : camera.Position, zoom);
  _zoom.Set(zoom);
}

// The bounds may be too small for the largest zoom, or for any.
GameCameraTouchModel::Zooms GameCameraModel::Zooms() const {
  const Vec2 screen = _stage.Pixels();
  // The largest zoom at which the view still fits the bounds both ways. Bounds of 2000 by 1000 on
  // a screen of 1600 by 900 give min(1000, 1125) / 2 = 500.
  const float whole = std::min(_bounds.size.y, _bounds.size.x * screen.y / screen.x) / 2;
  const float max = std::min(ZoomFor(Config::MaxZoom), whole);
  // The lower limit never exceeds the upper one, as std::clamp requires.
  return {std::min(ZoomFor(Config::MinZoom), max), max};
}

bool GameCameraModel::IsRestricted(Vec2 pixels) const {
  return std::ranges::any_of(_restrictedAreas, [&](const Node* area) {
    return area->VisibleInTree() && OnScreen(*area).Contains(pixels);
  });
}

// How much of the screen restricted areas cover, from below.
float GameCameraModel::RestrictedShare() const {
  float top = 0;
  // Only the upper edge of an area counts, as if it reached down to the bottom of the screen.
  for (const Node* area : _restrictedAreas)
    if (area->VisibleInTree()) top = std::max(top, OnScreen(*area).Max().y);
  return std::min(top / _stage.Pixels().y, 0.9f);
}

}  // namespace varnholt
