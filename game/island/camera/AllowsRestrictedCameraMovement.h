#pragma once

namespace varnholt {

// A panel that leaves part of the island free: there the player still moves the camera.
class AllowsRestrictedCameraMovement {
 protected:
  ~AllowsRestrictedCameraMovement() = default;
};

}  // namespace varnholt
