#pragma once
#include "base/reactive/IDisposer.h"

namespace varnholt {

// The handle of a small context, such as a ship's or a battle's. Disposing it ends the context; objects
// inside may ask for it to end their own.
class ISubContext : public Ending {
 public:
  virtual IDisposer& Afterwards() = 0;  // owns what ends after all that the context holds
};

}  // namespace varnholt
