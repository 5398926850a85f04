/*
 * Works out a new camera from fingers or wheel steps without touching the stage; keeping the
 * position within bounds is left to the caller. Move compares the fingers with those of the frame
 * before: the same ones pull or zoom, changed ones begin anew, and when all are gone the measured
 * speed runs out as a glide.
 */
#include "game/island/camera/GameCameraTouchModel.h"

#include <cmath>

#include "game/island/camera/GameCameraConfig.h"

namespace varnholt {
namespace {

constexpr float kNewestShare = 0.4f;  // of a finger's speed; the rest is what it was before

Vec2 Middle(const std::vector<Touch>& fingers) {
  return fingers.size() < 2 ? fingers[0].at : (fingers[0].at + fingers[1].at) * 0.5f;
}

}  // namespace

// When a finger came or went, all begin anew, or the island would jump.
bool GameCameraTouchModel::SameAsBefore(const std::vector<Touch>& fingers) const {
  // Lists of different length are unequal too, as both ends are given.
  return std::equal(fingers.begin(), fingers.end(), _before.begin(), _before.end(),
                    [](const Touch& a, const Touch& b) { return a.finger == b.finger; });
}

CameraPosition GameCameraTouchModel::Move(CameraPosition camera, Vec2 screen, const Zooms& zooms,
                                          std::vector<Touch> fingers, float seconds) {
  if (fingers.size() == 1 && !fingers[0].dragging) {  // it may become a tap; at least it stops the island
    Rest();
    return camera;
  }
  if (fingers.size() > 2) fingers.resize(2);
  if (fingers.empty()) {
    // Fingers before and none now means they were just let go, so the glide is decided once. At a
    // zoom of 500 it takes more than 100 units a second.
    if (!_before.empty())
      _gliding = Length(_speed) > GameCameraConfig::SmoothMovementThreshold * 2 * camera.Zoom ? 0.f : -1.f;
    if (_gliding >= 0) {
      // The speed falls with the square of the time left: after 0.3 of 0.6 seconds a quarter
      // remains.
      const float left = 1 - _gliding / GameCameraConfig::MaxSmoothTime;
      camera.Position = camera.Position + _speed * (left * left * seconds);
      _gliding += seconds;
      if (_gliding >= GameCameraConfig::MaxSmoothTime) Rest();
    }
  } else if (!SameAsBefore(fingers)) {
    _speed = {};
    _gliding = -1;
  } else {
    // The place under the old middle is taken before the zoom changes; the shift below then puts
    // it under the new middle.
    const Vec2 start = camera.Position, held = camera.Under(Middle(_before), screen);
    if (fingers.size() == 2) {
      const float before = Length(_before[0].at - _before[1].at), now = Length(fingers[0].at - fingers[1].at);
      // Fingers twice as far apart halve the zoom. Less than a pixel apart, they would give wild
      // ratios or a division by zero.
      if (before >= 1 && now >= 1) camera.Zoom = std::clamp(camera.Zoom * before / now, zooms.min, zooms.max);
    }
    camera.Position = camera.Position + held - camera.Under(Middle(fingers), screen);
    if (fingers.size() == 2) {
      _speed = {};
    } else if (seconds > 0) {
      // Smooths out uneven frames: from rest, a steady pull of 100 units a second is measured as
      // 40, then 64.
      _speed = _speed * (1 - kNewestShare) + (camera.Position - start) * (kNewestShare / seconds);
    }
  }
  _before = std::move(fingers);
  return camera;
}

CameraPosition GameCameraTouchModel::Wheel(CameraPosition camera, Vec2 screen, const Zooms& zooms,
                                           Vec2 pointer, float steps) {
  const Vec2 held = camera.Under(pointer, screen);
  // Steps multiply, so parts of a step spread over frames add up to the whole: two steps give 0.88
  // * 0.88 = 0.7744, and negative ones zoom out.
  camera.Zoom =
      std::clamp(camera.Zoom * std::pow(1 - GameCameraConfig::WheelStep, steps), zooms.min, zooms.max);
  camera.Position = camera.Position + held - camera.Under(pointer, screen);
  return camera;
}

void GameCameraTouchModel::Rest() {
  _before.clear();
  _speed = {};
  _gliding = -1;
}

}  // namespace varnholt
