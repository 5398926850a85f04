#pragma once

namespace varnholt {

// Called once when the context starts, in binding order; by then every object that starts by itself is made.
class IInitializable {
 public:
  virtual ~IInitializable() = default;
  virtual void Initialize() = 0;
};

}  // namespace varnholt
