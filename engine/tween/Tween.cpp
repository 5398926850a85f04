#include "engine/tween/Tween.h"

#include <algorithm>
#include <memory>

namespace varnholt {
namespace {

// An error is reported, and the tween goes on.
template <class F>
void Call(const F& f) {
  try {
    f();
  } catch (...) {
    CallbackScope::Failed();
  }
}

}  // namespace

Tween& Tween::Put(Step step) {
  _length = std::max(_length, step.from + step.seconds);
  const auto after = std::upper_bound(_steps.begin(), _steps.end(), step.from,
                                      [](float from, const Step& other) { return from < other.from; });
  _steps.insert(after, std::move(step));
  return *this;
}
Tween& Tween::Insert(float at, float seconds, Animation animation, Ease ease) {
  return Put({at, seconds, ease, std::move(animation), {}});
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
Tween& Tween::Then(Action action) { return ThenAt(_length, std::move(action)); }
Tween& Tween::ThenAt(float at, Action action) { return Put({at, 0, Ease::Linear, {}, std::move(action)}); }
Tween& Tween::Delay(float seconds) {
  _now = -seconds;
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
Tween& Tween::OnComplete(Action action) {
  _onComplete = std::move(action);
  return *this;
}
Tween& Tween::CompleteWhenEnded() {
  _completeWhenEnded = true;
  return *this;
}

void Tween::Show(Step& step, float progress, bool withActions) {
  if (step.shown == progress) return;
  step.shown = progress;
  if (step.action) {
    if (withActions) Call(step.action);
    return;
  }
  Call([&] {
    if (!std::exchange(step.begun, true)) step.animation.begin();
    step.animation.apply(Eased(step.ease, progress));
  });
}

void Tween::Show(float at, bool withActions) {
  const auto progress = [at](const Step& step) {
    return step.seconds > 0 ? std::clamp((at - step.from) / step.seconds, 0.f, 1.f) : 1.f;
  };
  // Each call may end this tween: then nothing more is called.
  if (at > _shown || (at == _shown && !_backwards)) {
    for (std::size_t i = 0; i < _steps.size() && !_silent; ++i)
      if (_steps[i].from <= at) Show(_steps[i], progress(_steps[i]), withActions);
  } else {
    // What started last is taken back first: each finds what it left.
    for (std::size_t i = _steps.size(); i-- > 0 && !_silent;) {
      Step& step = _steps[i];
      const bool passed = step.from >= at;
      if (step.shown >= 0 && (step.seconds > 0 || passed))
        Show(step, passed ? 0 : progress(step), withActions);
    }
  }
  _shown = at;
}

void Tween::BeginRound() {
  if (_backAndForth) {
    _backwards = !_backwards;
    // What stands at the turning point was called on the way there.
    for (Step& step : _steps)
      if (step.action && step.from == _shown) step.shown = _backwards ? 0 : 1;
  } else {
    Show(0, false);
    for (Step& step : _steps)
      if (step.action) step.shown = -1;
  }
}

void Tween::Advance(float seconds) {
  _now += seconds;
  if (_now < 0) return;
  while (!_silent) {
    const float at = std::min(_now, _length);
    Show(_backwards ? _length - at : at, true);
    if (_silent || _now < _length) break;
    if (_rounds > 0) --_rounds;
    if (_rounds == 0 || _length <= 0) {
      _completeWhenEnded = false;
      const Action complete = std::exchange(_onComplete, {});
      if (complete && !_silent) Call(complete);
      Dispose();
      return;
    }
    _now -= _length;
    BeginRound();
  }
}

void Tween::Finish() {
  const CallbackScope scope;
  if (_rounds < 0) _rounds = 1;
  const float left = static_cast<float>(_rounds) * _length;
  _now = 0;
  // Rounding must not leave the last round a hair short.
  Advance(left + 1);
}

void Tween::JumpTo(float seconds) {
  const CallbackScope scope;
  if (_silent) return;
  _now = std::clamp(seconds, 0.f, _length);
  Show(_backwards ? _length - _now : _now, false);
}

void Tween::Complete() {
  if (!Ended()) Finish();
}

void Tween::OnEnd() {
  if (std::exchange(_completeWhenEnded, false) && !_silent) Finish();
  if (std::exchange(_silent, true)) return;
  _life.Dispose();
  // What the steps hold may be what is running just now.
  CallbackScope::Later(
      [steps = std::make_shared<std::vector<Step>>(std::move(_steps)), complete = std::move(_onComplete)] {});
}

}  // namespace varnholt
