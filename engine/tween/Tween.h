#pragma once
#include <functional>
#include <vector>

#include "base/reactive/IDisposer.h"
#include "engine/tween/Animation.h"
#include "engine/tween/Ease.h"

namespace varnholt {

// Animations and actions along one line of time:
//
//   tweens.Play(life)->Append(0.2f, ScaleTo(panel, {1, 1}), Ease::OutBack).Wait(1).Append(0.3f, FadeTo(panel,
//   0)).Then(close);
//
// Its owner's end, or its own, stops it where it stands, and nothing more is called.
class Tween final : public Ending {
 public:
  Tween& Append(float seconds, Animation animation,
                Ease ease = Ease::Default);                                    // after all that stands so far
  Tween& Join(float seconds, Animation animation, Ease ease = Ease::Default);  // beside the last one appended
  Tween& Insert(float at, float seconds, Animation animation, Ease ease = Ease::Default);
  Tween& Wait(float seconds);
  Tween& Then(std::function<void()> action);
  Tween& Repeat(int times = -1);  // from the start; -1: for ever
  Tween& ThereAndBack(int times = -1);
  Tween& CompleteWhenEnded();  // ending it then brings it to its end, with all actions

  void Complete();  // all that is left, at once
  bool Active() const { return !Ended(); }

 private:
  friend class Tweens;
  struct Step {
    float from, seconds;
    Ease ease;
    Animation animation;           // or
    std::function<void()> action;  // at `from`
    bool begun = false, done = false;
  };
  void OnEnd() override;
  void Advance(float seconds);
  void Run(float until);
  void Rewind();

  std::vector<Step> _steps;
  float _length = 0, _lastStart = 0, _now = 0;
  int _rounds = 1;
  bool _backAndForth = false, _backwards = false, _completeWhenEnded = false;
};

}  // namespace varnholt
