#pragma once
#include "engine/tween/ITweenDisposable.h"
#include "engine/tween/Tween.h"

namespace varnholt {

// Ends with its tween, and its tween with it.
class TweenDisposable final : public ITweenDisposable {
 public:
  TweenDisposable(Tween* tween, bool completeTweenOnDispose)
      : _completeTweenOnDispose(completeTweenOnDispose), _tween(tween) {}

  bool TweenIsActive() const override { return _tween && _tween->Active(); }
  void Add(Ending& ending) override { _disposable.Add(ending); }
  void OnKill() {
    _tween = nullptr;
    Dispose();
  }

 private:
  void OnEnd() override {
    if (const Ref<Tween> tween = _tween) {
      if (_completeTweenOnDispose) tween->Complete();
      tween->Dispose();
    }
    _disposable.Dispose();
  }

  const bool _completeTweenOnDispose;
  Tween* _tween;  // lives as long as it has not ended
  Disposer _disposable;
};

// A handle that an owner can take: AddTo(ToDisposable(wave, false), life). Without a tween it has ended.
inline Ref<ITweenDisposable> ToDisposable(const Ref<Tween>& tween, bool completeTweenOnDispose) {
  Ref<TweenDisposable> handle(new TweenDisposable(tween.get(), completeTweenOnDispose));
  if (tween)
    OnDisposal(tween->Life(), [handle] { handle->OnKill(); });
  else
    handle->Dispose();
  return handle;
}

}  // namespace varnholt
