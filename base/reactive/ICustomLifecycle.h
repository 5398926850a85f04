#pragma once
#include "base/reactive/IDisposer.h"

namespace varnholt {

// An owner that can begin anew: Reset ends all that was added so far and goes on.
class ICustomLifecycle : public IDisposer {
 public:
  void Reset() { EndAll(false); }
};

}  // namespace varnholt
