#pragma once
#include "base/reactive/IDisposer.h"

namespace varnholt {

// Ends with its parent; Reset ends the content and goes on.
class CustomLifecycle final : public IDisposer {
 public:
  explicit CustomLifecycle(IDisposer& parent) : _tie(new Tie(*this)) { parent.Add(*_tie); }
  ~CustomLifecycle() {
    _tie->of = nullptr;
    _tie->Dispose();
  }
  void Reset() { EndAll(false); }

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
