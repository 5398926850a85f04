#pragma once
#include "engine/tween/Tweens.h"
#include "engine/views/IViewPool.h"
#include "game/screen/tutorial/TutorialFingerView.h"

namespace varnholt {

// A finger that moves from one place of the island to another, again and again.
class TutorialFingerController {
 public:
  static constexpr float kWaitTime = 0.3f, kMoveTime = 1;  // seconds

  // Whoever wants one says from where, to where and how long.
  class Factory {
   public:
    Factory(IViewPool<TutorialFingerView>& fingers, Tweens& tweening)
        : _fingers(fingers), _tweening(tweening) {}
    void operator()(Vec2 from, Vec2 to, IDisposer& owner) const {
      Node& finger = _fingers.Spawn(owner).Root();
      finger.SetPosition(from);
      _tweening.Play(owner)
          ->Wait(kWaitTime)
          .Append(kMoveTime, MoveTo(finger, to), Ease::Linear)
          .Wait(kWaitTime)
          .Repeat();
    }

    void Tap(Vec2 place, IDisposer& owner) const { (*this)(place + Vec2{30, -26}, place, owner); }

   private:
    IViewPool<TutorialFingerView>& _fingers;
    Tweens& _tweening;
  };
};

}  // namespace varnholt
