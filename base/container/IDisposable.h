#pragma once

namespace varnholt {

// Called when the context ends, in binding order. Subscriptions are silent by then, but every object still
// lives.
class IDisposable {
 public:
  virtual ~IDisposable() = default;
  virtual void Dispose() = 0;
};

}  // namespace varnholt
