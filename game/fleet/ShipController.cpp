/*
 * Draws the first ship's trips as a skiff going out and back, and turns taps into trips. A tap
 * goes to the ship's state model; from then on the route's remaining seconds drive everything.
 * Sail turns each clock value into progress from 0 to 1 and lets a tween run on until the next
 * one, and ShowAt turns progress into a place on the water. ShowGain answers the route's cash
 * signal on its own.
 */
#include "game/fleet/ShipController.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "base/text/NumberFormatter.h"

namespace varnholt {
namespace {

constexpr Vec2 kFarthest{-440, -250};  // from the pier, where the bow points; few see it turn
constexpr float kLook = 0.33f;         // seconds between two looks at the clock

}  // namespace

// The pool must hold a ship already, since its first one is bound here for good. The pier is
// wherever the skiff lies now, so nothing may move it earlier.
ShipController::ShipController(IDisposer& life, IslandView& view, const ShipModelPool& ships, Tweens& tweens,
                               AudioPlayer& audio)
    : _life(life),
      _view(view),
      _ship(*ships.ShipModels()[0]),
      _tweens(tweens),
      _audio(audio),
      _pier(view.SkiffNode().Position()),
      _stretch(life) {}

void ShipController::Initialize() {
  Node &hull = _view.SkiffHull(), &finger = _view.Finger();
  _tweens.Play(_life)
      ->Append(1.6f, MoveTo(hull, hull.Position() + Vec2{0, 7}), Ease::InOutSine)
      .Join(1.6f, TurnTo(hull, 1.5f), Ease::InOutSine)
      .ThereAndBack();
  _tweens.Play(_life)
      ->Append(0.5f, MoveTo(finger, finger.Position() + Vec2{10, 22}), Ease::InOutSine)
      .ThereAndBack();

  _view.Gain().SetVisible(false);
  _view.Skiff().OnClickAsObservable().Subscribe(_life, [this] { _ship.State.StartRoute(); });
  _ship.Route.DisplayCashCollected().Subscribe(_life, [this] { ShowGain(); });
  _ship.Route.RemainingSeconds().Subscribe(_life, [this](double left) { Sail(left); });
  // Until somebody has sent the first ship out, a finger shows how.
  CombineLatest(_ship.Route.InProgress(), _ship.Ship.IsAutomated(), [](bool sailing, bool automated) {
    return !sailing && !automated;
  }).Subscribe(_life, [&finger](bool waits) { finger.SetVisible(waits); });
}

// Between two looks at the clock the ship goes on by itself.
void ShipController::Sail(double secondsLeft) {
  // Ends the last stretch first, or two tweens would both write _progress.
  _stretch.Reset();
  const auto length = static_cast<float>(_ship.Route.SailTime()), left = static_cast<float>(secondsLeft);
  const float now = std::clamp(1 - left / length, 0.f, 1.f);
  // With 4 of 10 seconds left, now is 0.6 and the stretch aims at 0.633. A picture slightly behind
  // isn't moved at once; the stretch makes up for it.
  if (now < _progress || left <= 0) ShowAt(now);  // the next trip, or its end
  if (left > 0)
    _tweens.Play(_stretch)->Append(
        kLook, Count(_progress, std::min(now + kLook / length, 1.f), [this](float p) { ShowAt(p); }),
        Ease::Linear);
}

void ShipController::ShowAt(float progress) {
  _progress = progress;
  // A half sine: 0 at both ends, 1 halfway. At a quarter it is about 0.71, so the skiff lies near
  // (-311, -177) from the pier.
  const float distance = std::sin(progress * std::numbers::pi_v<float>);
  _view.SkiffNode().SetPosition(_pier + kFarthest * distance);
  _view.SetSkiffHomeward(progress > 0.5f && progress < 1);
}

void ShipController::ShowGain() {
  _audio.PlaySfx("coin");
  Node& gain = _view.Gain();
  _view.SetGain("<sprite name=\"icon_coin\"> +" +
                NumberFormatter::MinifyFormat(_ship.Route.FactoredPossibleLoot()));
  gain.SetVisible(true);
  // The last gain faded to 0, so alpha has to be restored.
  gain.SetAlpha(1);
  gain.SetPosition(_pier + Vec2{-50, 170});
  _tweens.Play(_life)
      ->Append(1.2f, MoveTo(gain, _pier + Vec2{-110, 330}), Ease::OutQuad)
      .Append(0.3f, FadeTo(gain, 0));
}

}  // namespace varnholt
