#pragma once
#include <utility>

#include "base/reactive/IDisposer.h"
#include "engine/input/Touchable.h"
#include "engine/scene/Node.h"

namespace varnholt {

// What a finger holds on to. It slips away when that is hidden or destroyed.
class Grip {
 public:
  Grip() = default;
  explicit Grip(Touchable* touchable) {
    if (!touchable) return;
    _hold = Ref<Hold>(new Hold(*touchable));
    touchable->Owner().Life().Add(*_hold);
  }
  Grip(Grip&& other) noexcept : _hold(std::move(other._hold)) {}
  Grip& operator=(Grip&& other) noexcept {
    std::swap(_hold, other._hold);
    return *this;
  }
  ~Grip() {
    if (_hold) _hold->Dispose();
  }
  Touchable* Get() const {
    return _hold && !_hold->Ended() && _hold->touchable.Owner().VisibleInTree() ? &_hold->touchable : nullptr;
  }

 private:
  struct Hold final : Ending {
    explicit Hold(Touchable& touchable) : touchable(touchable) {}
    Touchable& touchable;
  };
  Ref<Hold> _hold;
};

}  // namespace varnholt
