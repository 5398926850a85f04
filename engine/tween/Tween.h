#pragma once
#include <functional>
#include <vector>

#include "base/reactive/Disposer.h"
#include "engine/tween/Animation.h"
#include "engine/tween/Ease.h"

namespace varnholt {

// Animations and actions along one line of time:
//
//   tweens.Play(life)->Append(0.2f, ScaleTo(panel, {1, 1}), Ease::OutBack)
//       .Wait(1)
//       .Append(0.3f, FadeTo(panel, 0))
//       .Then(close);
//
// Its owner's end, or its own, stops it where it stands, and nothing more is called.
class Tween final : public Ending {
 public:
  using Action = std::function<void()>;

  // After all that stands so far.
  Tween& Append(float seconds, Animation animation, Ease ease = Ease::Default);
  // Beside the last one appended.
  Tween& Join(float seconds, Animation animation, Ease ease = Ease::Default);
  Tween& Insert(float at, float seconds, Animation animation, Ease ease = Ease::Default);
  Tween& Wait(float seconds);
  // Called whenever the line's time passes it, once a round.
  Tween& Then(Action action);
  Tween& ThenAt(float at, Action action);

  Tween& Delay(float seconds);    // before the first round
  Tween& Repeat(int times = -1);  // from the start; -1: for ever
  Tween& ThereAndBack(int times = -1);
  Tween& OnComplete(Action action);  // once, when all rounds are over
  Tween& CompleteWhenEnded();        // ending it then brings it to its end, with all actions

  // To a time of the round that runs, forwards or backwards. The actions between are not called.
  void JumpTo(float seconds);
  void Complete();  // all that is left, at once; of an endless one the round that runs
  bool Active() const { return !Ended(); }
  IDisposer& Life() { return _life; }  // ends with the tween, however it comes to its end

 private:
  friend class Tweens;
  struct Step {
    float from, seconds;
    Ease ease;
    Animation animation;  // or
    Action action;        // at `from`
    bool begun = false;
    float shown = -1;  // progress; of an action: 1 when time has passed it
  };
  void OnEnd() override;
  void Advance(float seconds);
  void Finish();
  void Show(float at, bool withActions);
  void Show(Step& step, float progress, bool withActions);
  void BeginRound();
  Tween& Put(Step step);

  std::vector<Step> _steps;  // by the time they start
  Action _onComplete;
  Disposer _life;
  float _length = 0, _lastStart = 0;
  float _now = 0;    // in this round; below 0 while it is delayed
  float _shown = 0;  // the time that is on the screen
  int _rounds = 1;
  bool _backAndForth = false, _backwards = false, _completeWhenEnded = false, _silent = false;
};

}  // namespace varnholt
