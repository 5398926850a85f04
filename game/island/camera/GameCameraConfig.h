#pragma once
#include "engine/math/Vec2.h"

namespace varnholt {

// How the camera feels. A zoom of 1 shows the island as large as the interface is drawn; more shows more.
struct GameCameraConfig {
  static constexpr Vec2 FirstCameraPosition{-90, 0}, DefaultCameraPosition{0, -40};
  static constexpr float FirstZoom = 1, DefaultZoom = 1.1f, FocusZoom = 1;
  static constexpr float MinZoom = 0.65f, MaxZoom = 1.6f;
  static constexpr float MoveDurationInSeconds = 0.5f, MoveEndDelayInSeconds = 0.05f;
  static constexpr float WheelStep = 0.12f;  // of the zoom
  // Screen heights a second: the island doesn't glide on when slower fingers let it go.
  static constexpr float SmoothMovementThreshold = 0.1f;
  static constexpr float MaxSmoothTime = 0.6f;  // seconds
};

}  // namespace varnholt
