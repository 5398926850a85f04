#pragma once
#include "base/reactive/IDisposer.h"

namespace varnholt {

class Disposer final : public IDisposer {
 public:
  void Dispose() { EndAll(true); }
};

}  // namespace varnholt
