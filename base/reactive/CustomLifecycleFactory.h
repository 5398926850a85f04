#pragma once
#include <memory>

#include "base/reactive/CustomLifecycle.h"

namespace varnholt {

// For who needs several lifecycles, such as one for each of its views. Who needs one asks for an
// ICustomLifecycle.
class ICustomLifecycleFactory {
 public:
  virtual ~ICustomLifecycleFactory() = default;
  virtual std::shared_ptr<ICustomLifecycle> Create(IDisposer& parent) = 0;
};

class CustomLifecycleFactory final : public ICustomLifecycleFactory {
 public:
  using Interfaces = Serves<ICustomLifecycleFactory>;
  std::shared_ptr<ICustomLifecycle> Create(IDisposer& parent) override {
    return std::make_shared<CustomLifecycle>(parent);
  }
};

}  // namespace varnholt
