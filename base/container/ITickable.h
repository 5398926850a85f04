#pragma once

namespace varnholt {

// Called in every frame, in binding order.
class ITickable {
 public:
  virtual ~ITickable() = default;
  virtual void Tick() = 0;
};

}  // namespace varnholt
