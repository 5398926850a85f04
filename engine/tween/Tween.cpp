#include "engine/tween/Tween.h"

#include <algorithm>

namespace varnholt {

Tween& Tween::Insert(float at, float seconds, Animation animation, Ease ease) {
  _steps.push_back({at, seconds, ease, std::move(animation), {}});
  _length = std::max(_length, at + seconds);
  return *this;
}
Tween& Tween::Append(float seconds, Animation animation, Ease ease) {
  _lastStart = _length;
  return Insert(_length, seconds, std::move(animation), ease);
}
Tween& Tween::Join(float seconds, Animation animation, Ease ease) {
  return Insert(_lastStart, seconds, std::move(animation), ease);
}
Tween& Tween::Wait(float seconds) {
  _length += seconds;
  return *this;
}
Tween& Tween::Then(std::function<void()> action) {
  _steps.push_back({_length, 0, Ease::Linear, {}, std::move(action)});
  return *this;
}
Tween& Tween::Repeat(int times) {
  _rounds = times;
  return *this;
}
Tween& Tween::ThereAndBack(int times) {
  _backAndForth = true;
  return Repeat(times);
}
Tween& Tween::CompleteWhenEnded() {
  _completeWhenEnded = true;
  return *this;
}

void Tween::Run(float until) {
  // By index: an action may end this tween, and so drop its steps.
  for (std::size_t i = 0; i < _steps.size(); ++i) {
    Step& step = _steps[i];
    if (step.done || step.from > until) continue;
    const float progress = step.seconds > 0 ? std::min(1.f, (until - step.from) / step.seconds) : 1;
    step.done = progress >= 1;
    if (step.action) {
      const auto action = step.action;
      action();
    } else {
      if (!step.begun) step.animation.begin();
      step.begun = true;
      const float shown = _backwards ? 1 - progress : progress;
      step.animation.apply(Eased(step.ease, shown));
    }
  }
}

void Tween::Rewind() {
  _now -= _length;
  if (_backAndForth) _backwards = !_backwards;
  for (Step& step : _steps) step.done = false;  // what has begun goes on from the values it found at first
}

void Tween::Advance(float seconds) {
  _now += seconds;
  while (!Ended()) {
    Run(std::min(_now, _length));
    if (Ended() || _now < _length) return;
    if (_rounds > 0) --_rounds;
    if (_rounds == 0 || _length <= 0) {
      _completeWhenEnded = false;
      Dispose();
      return;
    }
    Rewind();
  }
}

void Tween::Complete() {
  if (Ended()) return;
  _completeWhenEnded = false;
  _now = _length;
  Run(_length);
  Dispose();
}

void Tween::OnEnd() {
  if (!std::exchange(_completeWhenEnded, false)) return;
  Run(_length);
}

}  // namespace varnholt
