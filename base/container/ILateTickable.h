#pragma once

namespace varnholt {

// Called in every frame after all updates: for what follows others, such as the camera.
class ILateTickable {
 public:
  virtual ~ILateTickable() = default;
  virtual void LateTick() = 0;
};

}  // namespace varnholt
