#pragma once
#include "base/reactive/IDisposer.h"

namespace varnholt {

// A place for one running thing: putting the next one in ends the last.
class SerialDisposable {
 public:
  SerialDisposable() = default;
  SerialDisposable(const SerialDisposable&) = delete;
  ~SerialDisposable() { Set({}); }
  void Set(Disposable next) {
    Disposable last = std::exchange(_current, std::move(next));
    if (last) last->Dispose();
  }
  // And gives it back, to be told what to do:
  //   _shake.Set(tweens.Play(life))->Append(…);
  template <class T>
  Ref<T> Set(const Ref<T>& next) {
    Set(Disposable(next));
    return next;
  }
  bool Running() const { return _current && !_current->Ended(); }

 private:
  Disposable _current;
};

}  // namespace varnholt
