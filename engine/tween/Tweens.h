#pragma once
#include <vector>

#include "engine/tween/Tween.h"

namespace varnholt {

// All running tweens. They follow game time: while a video plays they stand still.
class Tweens {
 public:
  // Add its steps at once; it starts with the next frame.
  Ref<Tween> Play(IDisposer& owner) {
    Ref<Tween> tween(new Tween());
    owner.Add(*tween);
    _running.push_back(tween);
    return tween;
  }
  void Advance(float seconds) {
    const std::size_t count = _running.size();  // those made meanwhile start with the next frame
    for (std::size_t i = 0; i < count; ++i) {
      Ref<Tween> tween = _running[i];
      if (tween->Ended()) continue;
      const CallbackScope scope;
      try {
        tween->Advance(seconds);
      } catch (...) {
        CallbackScope::Failed();
      }
    }
    std::erase_if(_running, [](const Ref<Tween>& tween) { return tween->Ended(); });
  }
  std::size_t Running() const { return _running.size(); }

 private:
  std::vector<Ref<Tween>> _running;
};

}  // namespace varnholt
