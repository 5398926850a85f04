#pragma once
#include "base/reactive/ICustomLifecycle.h"

namespace varnholt {

template <class... I>
struct Serves;

// Ends with its parent, or with itself where that comes first.
class CustomLifecycle final : public ICustomLifecycle {
 public:
  using Interfaces = Serves<CustomLifecycle, ICustomLifecycle>;
  explicit CustomLifecycle(IDisposer& parent) : _tie(new Tie(*this)) { parent.Add(*_tie); }
  ~CustomLifecycle() {
    _tie->of = nullptr;
    _tie->Dispose();
  }

 private:
  struct Tie final : Ending {
    explicit Tie(CustomLifecycle& l) : of(&l) {}
    void OnEnd() override {
      if (of) of->EndAll(true);
    }
    CustomLifecycle* of;
  };
  Ref<Tie> _tie;
};

}  // namespace varnholt
